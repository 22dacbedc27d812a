/*
 * Draws a picture beside a title and a description on a coloured strip with the role of an alert.
 * It has no button; closeDialog goes to the self-closing hook instead. The bottom padding follows
 * the safe area, so the texts stay clear of the screen's edge.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/components/basics/Text';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import type { ClosableDialog } from './DialogOptions';
import { useSelfClosing } from './useSelfClosing';

interface Props extends ClosableDialog {
  picture: ImageSourcePropType;
  title: string;
  description: string;
  backgroundColor: string;
  color?: string;
}

/** Tells at the bottom of the screen how an action went, and goes by itself. */
export const Notice = ({
  picture,
  title,
  description,
  backgroundColor,
  color = Colors.primary,
  closeDialog,
}: Props) => {
  useSelfClosing(closeDialog);
  const { bottom } = useSafeAreaInsets();
  // On iOS a bottom inset is room enough by itself; otherwise 20 is added. An inset of 34 on iOS
  // stays 34, no inset gives 20, and 24 on Android gives 44.
  const paddingBottom = DeviceHelper.isIOS() && bottom > 0 ? bottom : bottom + 20;
  return (
    <View role="alert" style={[styles.notice, { backgroundColor, paddingBottom }]}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={[styles.title, { color }]}>{title}</Text>
        <Text style={[styles.description, { color }]}>{description}</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  notice: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingTop: 10 },
  picture: { width: 50, height: 27, marginRight: 17 },
  texts: { flex: 1 },
  title: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 18 },
  description: { fontSize: 13 },
});
