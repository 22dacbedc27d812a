import { Pressable as PlatformPressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

interface Props extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** Opacity while the finger is down. */
  activeOpacity?: number;
}

/**
 * Everything that is tapped. It has the role of a button unless it gets another, and is named by the text in it; one
 * that shows only an icon needs an `aria-label`.
 */
export const Pressable = ({ style, activeOpacity = 0.6, disabled, ...rest }: Props) => (
  <PlatformPressable
    role="button"
    disabled={disabled}
    aria-disabled={disabled || undefined}
    style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    {...rest}
  />
);
