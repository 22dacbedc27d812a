import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';

import { PlaceHolderList } from './PlaceHolderList';

const ROW = DeviceHelper.dimensions.width / 2 + 50;

/** Takes the place of three rows of a grid that is on the way. */
export const PlaceHolderGrid = memo(function PlaceHolderGrid() {
  return (
    <View style={styles.grid}>
      <PlaceHolderList />
    </View>
  );
});

const styles = StyleSheet.create({ grid: { height: 3 * ROW } });
