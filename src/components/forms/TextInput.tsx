import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type ImageSourcePropType,
  TextInput as PlatformTextInput,
  StyleSheet,
  type TextInputProps as PlatformTextInputProps,
} from 'react-native';

import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { Images } from '@/foundation/theme/Images';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { FieldIcon } from './FieldIcon';
import { PasswordRequirementList, passwordRequirementsOf } from './PasswordRequirementList';
import { useCopyGuard } from './useCopyGuard';
import { useLateFocus } from './useLateFocus';

export type InputHandle = PlatformTextInput;

export interface TextInputProps extends FieldFrameProps, Omit<PlatformTextInputProps, 'children'> {
  ref?: Ref<InputHandle | null>;
  /** Hides the text and offers to show it. */
  password?: boolean;
  isShowEyes?: boolean;
  /** With `password`: the rules of a new password under the field. */
  isShowPasswordRequirement?: boolean;
  rightIconSource?: ImageSourcePropType;
  rightIconName?: string;
  onRightIconPressed?: () => void;
  /** Neither copy nor paste: whoever touches the field finds the clipboard empty. */
  isDisableTextSelection?: boolean;
}

const nothing = () => undefined;

/** The text field of every form. Its name is its label, else its placeholder. */
export const TextInput = ({
  ref,
  label,
  required,
  note,
  noteStyle,
  error,
  disabled = false,
  description,
  descriptionStyle,
  containerStyle,
  containerInputStyle,
  password = false,
  isShowEyes = true,
  isShowPasswordRequirement = false,
  rightIconSource,
  rightIconName = '',
  onRightIconPressed,
  isDisableTextSelection = false,
  autoFocus = false,
  style,
  ...input
}: TextInputProps) => {
  const field = useRef<InputHandle>(null);
  useImperativeHandle(ref, () => field.current!);

  const [isShown, setIsShown] = useState(false);
  const [wasPassword, setWasPassword] = useState(password);
  if (wasPassword !== password) {
    setWasPassword(password);
    setIsShown(false);
  }

  const isHidden = password && !isShown;
  const focusesItself = useLateFocus(field, autoFocus);
  const guarded = useCopyGuard(input);
  const frame = { label, required, note, noteStyle, error, disabled, description, descriptionStyle };
  return (
    <>
      <FieldFrame {...frame} containerStyle={containerStyle} containerInputStyle={containerInputStyle}>
        <PlatformTextInput
          ref={field}
          allowFontScaling={false}
          autoComplete="off"
          placeholderTextColor={Colors.black2}
          secureTextEntry={isHidden}
          // A password that is shown is still none for keyboards and spelling services to learn.
          {...(password ? { autoCorrect: false, spellCheck: false } : null)}
          editable={!disabled}
          aria-label={label || input.placeholder}
          {...(error ? { 'aria-invalid': true } : null)}
          // Without a handler the Enter key would send the browser's form, fields and all, to the page's address.
          onSubmitEditing={nothing}
          {...input}
          {...(isDisableTextSelection ? guarded : null)}
          autoFocus={focusesItself}
          style={[
            styles.input,
            style,
            password || rightIconSource ? styles.besideIcon : null,
            isHidden && input.value ? styles.hidden : null,
          ]}
        />
        {password && isShowEyes ? (
          <FieldIcon
            source={isShown ? Images.icon_eye_show : Images.icon_eye_hide}
            name={I18n.t(isShown ? 'Hide_password' : 'Show_password')}
            disabled={disabled}
            onTapped={() => setIsShown(!isShown)}
          />
        ) : null}
        {rightIconSource ? (
          <FieldIcon source={rightIconSource} name={rightIconName} disabled={disabled} onTapped={onRightIconPressed} />
        ) : null}
      </FieldFrame>
      {password && isShowPasswordRequirement ? (
        <PasswordRequirementList passwordRequirements={passwordRequirementsOf(input.value ?? '')} />
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  input: {
    flex: 1,
    height: '100%',
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: 10,
    fontFamily: Fonts.Urbanist_Regular,
    fontSize: 16,
    color: Colors.black,
    // A browser frames the focused field.
    borderRadius: 9,
    outlineColor: Colors.primary,
  },
  besideIcon: { paddingRight: 35 },
  // The dots of the app's own face are hard to see.
  hidden: { fontFamily: 'System' },
});
