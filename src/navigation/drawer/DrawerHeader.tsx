/*
 * Shows the member's picture, name, points and tier at the top of the drawer. What is drawn comes
 * from the store; each opening also sends a request for the user's data, and the header redraws
 * when the store changes. Until then the earlier values stay visible. The tier text leads on to
 * the rewards page.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { AvatarBadge } from '@/components/people/AvatarBadge';
import { Text } from '@/components/basics/Text';
import { TouchableText } from '@/components/basics/TouchableText';
import { useHeaderInset } from '@/components/headers/useHeaderInset';
import { getNameUser } from '@/foundation/helpers/people';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AuthSelector } from '@/store/selectors';

import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';
import { QrCodeButton } from './QrCodeButton';

/** The member: picture, name, points and tier, asked for anew at each opening. */
export const DrawerHeader = ({ isOpen }: { isOpen: boolean }) => {
  // Without a stored user this leaves userInfo undefined, and the optional chains below carry that
  // on to the defaults.
  const { userInfo } = useAppSelector(AuthSelector.getUserInfo) ?? {};
  const { getUserInfoRequest } = useAction(actions);
  // Follows isOpen and not the mounting, because the header can stay mounted while the drawer is
  // closed. Closing runs the effect too, but sends nothing.
  useEffect(() => {
    if (isOpen) getUserInfoRequest();
  }, [isOpen, getUserInfoRequest]);

  // The defaults fill in for a missing loyalty record or a missing field: such a member reads "0
  // points" and "Bronze member".
  const { TierCode: tier = 'Bronze', PointsBAL: points = 0 } = userInfo?.user_loyalty ?? {};
  return (
    <View style={[styles.header, { paddingTop: useHeaderInset() }]}>
      <AvatarBadge size={60} source={userInfo?.user_picture?.url} tier={tier} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {getNameUser(userInfo)}
          </Text>
          <QrCodeButton />
        </View>
        <View style={styles.line}>
          <Text style={styles.points}>{`${points} points`}</Text>
          <View style={styles.divider} />
          <TouchableText
            text={`${tier} member`}
            style={styles.points}
            onTapped={() => {
              AppNavigator.closeDrawer();
              // Names the page inside the reward stack and tells it where the person came from.
              // These params stay on the drawer's route, which is why MainDrawerNavigator sets
              // them back when the stack loses the focus.
              AppNavigator.jumpToMenu(ROUTE_NAMES.MY_REWARD_STACK, {
                screen: ROUTE_NAMES.MY_REWARDS,
                params: { navigateFromUserLevel: true },
              });
            }}
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.grey5,
  },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 18 },
  points: { fontSize: 14 },
  divider: { width: 1, height: 14, backgroundColor: Colors.grey5 },
});
