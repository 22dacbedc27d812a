/*
 * Ends the drawer with the app's name and version and, for a member, the way to sign out. Whether
 * someone is a member depends on the access token in the store, so the entry goes away by itself
 * once the token is gone.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/basics/Text';
import { TouchableText } from '@/components/basics/TouchableText';
import { settings } from '@/foundation/settings';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

import { AppDialog } from '../AppDialog';
import { AppNavigator } from '../AppNavigator';

export const DrawerFooter = () => {
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const { logoutRequest } = useAction(actions);
  // The drawer closes first, then the loading dialog covers the app while the request runs.
  // Nothing else here hides that dialog: it stays until the request calls completedCallBack, so
  // the request must do so on failure too.
  const signOut = () => {
    AppNavigator.closeDrawer();
    AppDialog.showLoading();
    logoutRequest({ completedCallBack: AppDialog.hideLoading });
  };
  return (
    <View style={[styles.footer, { paddingBottom: useSafeAreaInsets().bottom + 15 }]}>
      <Text style={styles.version}>{`${settings.APP_NAME} App Ver ${settings.VERSION_NAME}`}</Text>
      {isMember ? <TouchableText text={I18n.t('Logout')} style={styles.signOut} onTapped={signOut} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { paddingHorizontal: 16, paddingTop: 16, gap: 20, alignItems: 'flex-start' },
  version: { fontSize: 16, color: Colors.grey2 },
  signOut: { color: Colors.red },
});
