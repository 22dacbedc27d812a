/*
 * Lays out label, note, box, error and description from top to bottom around the input given as
 * children. Each text takes up room only when it is given. The look of the box follows from
 * `error` and `disabled`, and the caller's styles are laid over the defaults.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { Colors } from '@/foundation/theme/Colors';

import { Text } from '../basics/Text';
import { FieldLabel } from './FieldLabel';

export interface FieldFrameProps {
  label?: string;
  /** Marks the label; the form's rules say whether a value is needed. */
  required?: boolean;
  /** Between the label and the box. */
  note?: string;
  noteStyle?: StyleProp<TextStyle>;
  /**
   * `MESSAGE_TO_BE_IGNORED` still turns the border red but shows no text, for a field that is
   * wrong without a message of its own.
   */
  error?: string;
  /**
   * Stops touches on the whole frame, greys the box and holds back the red border. An error text
   * is still shown.
   */
  disabled?: boolean;
  /** Under the box. */
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * Applied before the disabled style, so it can't make a disabled field touchable again.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last on the box, so it wins over the defaults and also over the red border and the grey
   * ground.
   */
  containerInputStyle?: StyleProp<ViewStyle>;
}

/** What all form fields have in common: the label above the box, the error and a description under it. */
export const FieldFrame = ({
  label,
  required,
  note,
  noteStyle,
  error,
  disabled,
  description,
  descriptionStyle,
  containerStyle,
  containerInputStyle,
  children,
}: PropsWithChildren<FieldFrameProps>) => (
  <View style={[containerStyle, disabled && styles.untouchable]}>
    {label ? <FieldLabel text={label} required={required} /> : null}
    {note ? <Text style={[styles.text, noteStyle]}>{note}</Text> : null}
    <View
      style={[
        styles.box,
        label || note ? styles.underText : null,
        error && !disabled ? styles.wrong : null,
        disabled && styles.disabled,
        containerInputStyle,
      ]}
    >
      {children}
    </View>
    {error && error !== AppConstants.MESSAGE_TO_BE_IGNORED ? (
      <Text role="alert" aria-live="polite" style={styles.error}>
        {error}
      </Text>
    ) : null}
    {description ? <Text style={[styles.text, descriptionStyle]}>{description}</Text> : null}
  </View>
);

/**
 * The box has a fixed height of 40, so a taller input needs `containerInputStyle`. `underText`
 * adds its gap only below a label or note.
 */
const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  text: { marginTop: 4, fontSize: 14, color: Colors.black2 },
  box: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Colors.grey1,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  underText: { marginTop: 8 },
  wrong: { borderColor: Colors.red },
  disabled: { backgroundColor: Colors.grey6 },
  error: { marginTop: 4, fontSize: 12, color: Colors.red },
});
