/*
 * Draws an empty view that is as high as the space.
 */
import { View } from 'react-native';

import { type Space, sizeOf } from './space';

export const VerticalSpace = ({ space }: { space?: Space }) => <View style={{ height: sizeOf(space), width: 0 }} />;
