import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';

import { Text } from '../basics/Text';
import { VerticalSpace } from '../basics/VerticalSpace';

/** What a page shows while everything on it is on the way. */
export const PlaceHolderList = memo(function PlaceHolderList() {
  return (
    <View role="status" style={styles.page}>
      <Image source={Images.logo_app_dark_horizontal} resizeMode="cover" style={styles.logo} />
      <VerticalSpace space="medium" />
      <Text style={styles.text}>Please wait ...</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    // Inside a scrolling page nothing else gives it a height.
    minHeight: DeviceHelper.hp(60),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  logo: { width: 200, height: 80 },
  text: { fontSize: 15 },
});
