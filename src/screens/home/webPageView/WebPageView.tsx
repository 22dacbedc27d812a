/*
 * Renders HTML taken from the route parameters, with a footer holding the one button of the
 * screen. The button does not step back in the history: it replaces the whole stack with the
 * welcome screen of the sign-in flow.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonSubmit } from '@/components';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { WebPage } from '@/platform/webPage';

/**
 * Declared outside the component, so every render passes the same array.
 */
const NOTHING: readonly string[] = [];

/**
 * Appends a viewport tag to the head of the page, which sets its initial scale to 1. The script
 * expects `document.head` to exist when it runs.
 */
const FIT_TO_SCREEN = `
var viewport = document.createElement('meta');
viewport.name = 'viewport';
viewport.content = 'initial-scale=1.0';
document.head.appendChild(viewport);`;

/** A page that a server has sent in place of data. */
export const WebPageView = ({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.WEB_PAGE_VIEW>) => {
  // The insets are applied by hand: the top one pads the page, the bottom one is added to the 20
  // points under the button.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <WebPage
        title="Page"
        source={{ html: params.source }}
        privateKeys={NOTHING}
        scriptFor={() => FIT_TO_SCREEN}
        style={styles.content}
      />
      <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>
        <ButtonSubmit
          title={I18n.t('Go Back')}
          outlet
          onTapped={() => AppNavigator.replaceAllStack(ROUTE_NAMES.AUTHENTICATE_STACK, { screen: ROUTE_NAMES.WELCOME })}
          containerStyle={styles.button}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary },
  content: { flex: 1, backgroundColor: Colors.white },
  footer: { paddingTop: 12, backgroundColor: Colors.white },
  button: { width: '90%', alignSelf: 'center' },
});
