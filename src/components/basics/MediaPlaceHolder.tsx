import { StyleSheet } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

import { Pulse } from './Pulse';

/** Fills the box of a picture that is on the way. */
export const MediaPlaceHolder = ({ isSquare = false }: { isSquare?: boolean }) => (
  <Pulse style={[styles.media, isSquare && styles.square]} />
);

const styles = StyleSheet.create({
  media: { width: '100%', height: '100%', backgroundColor: Colors.grey12, borderRadius: 3 },
  square: { borderRadius: 0 },
});
