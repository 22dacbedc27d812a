/*
 * Renders the two inputs of a new password within a react-hook-form form that the caller owns. The
 * first has rules for its characters and strength, the second compares itself with the first. The
 * keyboard leads from one to the other and then to `onSubmit`.
 */
import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { FormInput } from '@/components';
import { AppConstants } from '@/foundation/constants/AppConstants';
import { Validations } from '@/foundation/helpers/Validations';
import { I18n } from '@/foundation/texts/I18n';

export interface NewPassword {
  /**
   * These keys are also the names used for the inputs, `setFocus` and `getValues`, so they have to
   * change together.
   */
  pass: string;
  pass_confirm: string;
}

interface Props {
  form: UseFormReturn<NewPassword>;
  onSubmit: () => void;
}

const LONGEST = 15;

/** The list under the field shows which rules are missing; the error adds no text to it. */
const isStrong = (password: string) => Validations.VALID_PASSWORD.test(password) || AppConstants.MESSAGE_TO_BE_IGNORED;

/** A new password, typed twice. */
export const NewPasswordFields = ({ form: { control, getValues, setFocus }, onSubmit }: Props) => (
  <>
    <FormInput
      control={control}
      name="pass"
      rules={{
        required: I18n.t('This_field_is_required'),
        pattern: {
          value: Validations.PASSWORD_VALID_FORMAT,
          message: I18n.t('Your_password_contains_invalid_character_s___Please_try_again_'),
        },
        validate: isStrong,
      }}
      {...FIELD}
      label={I18n.t('New_password')}
      placeholder={I18n.t('Enter_your_password')}
      isShowPasswordRequirement
      returnKeyType="next"
      submitBehavior="submit"
      onSubmitEditing={() => setFocus('pass_confirm')}
    />
    <FormInput
      control={control}
      name="pass_confirm"
      rules={{
        required: I18n.t('This_field_is_required'),
        // Compares with what the first field holds at the moment of the check, not at render. The
        // match is exact: another case or a trailing space fails.
        validate: (text) => text === getValues('pass') || I18n.t('Passwords_do_not_match__Kindly_retype_your_password'),
      }}
      {...FIELD}
      label={I18n.t('Confirm_new_password')}
      placeholder={I18n.t('Reenter_new_password')}
      returnKeyType="done"
      onSubmitEditing={onSubmit}
      containerStyle={styles.confirmation}
    />
  </>
);

/**
 * One object for both inputs, so that their limits and keyboard settings can't drift apart. `as
 * const` keeps values such as 'none' from widening to string.
 */
const FIELD = {
  required: true,
  password: true,
  isDisableTextSelection: true,
  maxLength: LONGEST,
  autoComplete: 'new-password',
  textContentType: 'newPassword',
  autoCapitalize: 'none',
} as const;

const styles = StyleSheet.create({ confirmation: { marginTop: 16 } });
