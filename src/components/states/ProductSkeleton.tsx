/*
 * Draws two pulsing cells side by side, each with a picture block and three text lines, to hold
 * the place of products.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';

import { Pulse } from '../basics/Pulse';

/**
 * Half the screen less one side's padding, so two cells fill the row exactly: at 390 wide each is
 * 195 - 16 = 179, and 2 * 179 + 2 * 16 = 390. The width is read once, when the module loads.
 */
const CELL = DeviceHelper.dimensions.width / 2 - 16;
const CELLS = [0, 1];
const LINES = [0, 1, 2];

/** Two products that are on the way. */
export const ProductSkeleton = memo(function ProductSkeleton() {
  return (
    <View style={styles.row}>
      {CELLS.map((cell) => (
        <Pulse key={cell} style={styles.cell}>
          <View style={styles.media} />
          {LINES.map((line) => (
            <View key={line} style={styles.line} />
          ))}
        </Pulse>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16 },
  cell: { width: CELL },
  media: { width: CELL * 0.9, height: CELL, marginBottom: 10, borderRadius: 3, backgroundColor: Colors.grey12 },
  line: { width: '90%', height: 10, marginBottom: 8, borderRadius: 3, backgroundColor: Colors.grey12 },
});
