/*
 * Shows the name of the current route as a heading, with a back button where there is somewhere to
 * go back to.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/basics/Text';
import { BackButton } from '@/components/headers/BackButton';
import { normalize } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

/**
 * 'MY_ORDER' becomes 'My order'; a name without underscores, such as 'Home', comes out unchanged.
 */
const inWords = (route: string) => {
  const words = route.replaceAll('_', ' ').toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Stands in for a screen that isn't built yet. It goes when the last one stands. */
export const PlainPage = () => {
  const { name } = useRoute();
  const navigation = useNavigation();
  // canGoBack also counts the navigators around this one and a tab's own history, so it can be
  // true on a tab, where no back button belongs.
  const isTab = navigation.getState()?.type === 'tab';
  return (
    <View style={styles.page}>
      {!isTab && navigation.canGoBack() ? <BackButton /> : null}
      <Text role="heading" style={styles.heading}>
        {inWords(name)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: normalize(24), backgroundColor: Colors.white },
  heading: { fontFamily: Fonts.Urbanist_Bold, fontSize: normalize(24), color: Colors.primary },
});
