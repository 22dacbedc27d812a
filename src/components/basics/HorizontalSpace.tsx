/*
 * Draws an empty view that is as wide as the space.
 */
import { View } from 'react-native';

import { type Space, sizeOf } from './space';

export const HorizontalSpace = ({ space }: { space?: Space }) => <View style={{ width: sizeOf(space), height: 0 }} />;
