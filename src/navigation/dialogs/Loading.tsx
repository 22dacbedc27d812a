/*
 * Shows a large spinner with a label for screen readers.
 */
import { ActivityIndicator } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';

export const Loading = () => <ActivityIndicator size="large" color={Colors.primary} accessibilityLabel="Loading" />;
