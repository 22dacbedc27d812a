export { BaseText } from './BaseText';
export { ButtonSubmit } from './ButtonSubmit';
export { HighlightText } from './HighlightText';
export { HorizontalSpace } from './HorizontalSpace';
export { Pressable } from './Pressable';
export { Text } from './Text';
export { TouchableText } from './TouchableText';
export { VerticalSpace } from './VerticalSpace';
