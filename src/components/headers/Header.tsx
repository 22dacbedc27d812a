/*
 * Draws a plain bar with a back button at the left and, if given, a title centred over the full
 * width.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';
import { BackButton } from './BackButton';

interface Props {
  title?: string;
  /** Goes back unless given. */
  onBack?: () => void;
}

/** The white bar of a few account screens. */
export const Header = ({ title, onBack }: Props) => {
  const { top } = useSafeAreaInsets();
  // Decides the room above the bar: where this holds, an inset of 47 is used as it is; otherwise
  // 20 is added, so an inset of 24 gives 44.
  const isNotched = DeviceHelper.isIOS() && !DeviceHelper.isDeviceIOS();
  return (
    <View style={[styles.bar, { marginTop: top + (isNotched ? 0 : 20) }]}>
      {title ? (
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ) : null}
      <BackButton onTapped={onBack} />
    </View>
  );
};

/**
 * The button ends 40 from the left edge, 16 of padding and 24 of picture, so a title that starts
 * at 48 doesn't touch it. The equal distance at the right keeps the title centred.
 */
const styles = StyleSheet.create({
  bar: { height: 32, paddingHorizontal: 16, justifyContent: 'center', alignItems: 'flex-start' },
  title: { position: 'absolute', left: 48, right: 48, textAlign: 'center', fontSize: 18, color: Colors.black },
});
