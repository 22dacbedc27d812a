/*
 * Asks for the current password on a sheet, has the server check it and hands it to the owner once
 * it is accepted. The sheet's button and the Enter key both run `submit`, which validates the form
 * first, so an empty field sends no request. A refusal appears as the field's own error, and the
 * sheet stays open for another try.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { getErrorMessage } from '@/foundation/helpers/errors';
import { I18n } from '@/foundation/texts/I18n';
import { accountRequests } from '@/services/accountRequests';

import { FormInput } from './FormInput';
import { FormSheet } from './FormSheet';

interface Props {
  closeDialog: () => void;
  /**
   * Receives the password as typed, after the sheet has been told to close.
   */
  onVerifySuccess: (password: string) => void;
}

/** Asks members for their password before something that only they may change. */
export const VerifyItsYou = ({ closeDialog, onVerifySuccess }: Props) => {
  const { control, handleSubmit, setError } = useForm({ mode: 'onBlur', defaultValues: { securePassword: '' } });
  const [isBusy, setIsBusy] = useState(false);

  const submit = () => {
    // Once the busy state has rendered, a further tap or Enter does nothing until the running
    // check fails.
    if (isBusy) return;
    void handleSubmit(async ({ securePassword }) => {
      setIsBusy(true);
      try {
        await accountRequests.checkPassword(securePassword);
      } catch (error) {
        // Only a failure ends the busy state, which makes the field editable again; after a
        // success the sheet is closed instead.
        setIsBusy(false);
        setError('securePassword', { message: getErrorMessage(error) });
        return;
      }
      // Closing comes first, so that a dialog opened by `onVerifySuccess` isn't the one that gets
      // closed. Both calls stand outside the `try`, so an error thrown by them isn't shown as a
      // wrong password.
      closeDialog();
      onVerifySuccess(securePassword);
    })();
  };

  return (
    <FormSheet title={I18n.t('Verify_it_s_you')} titleButton={I18n.t('Yes')} onSubmit={submit}>
      <FormInput
        control={control}
        name="securePassword"
        rules={{ required: I18n.t('This_field_is_required') }}
        label={I18n.t('Password')}
        placeholder={I18n.t('Enter_your_password')}
        required
        password
        isDisableTextSelection
        disabled={isBusy}
        autoComplete="current-password"
        textContentType="password"
        onSubmitEditing={submit}
      />
    </FormSheet>
  );
};
