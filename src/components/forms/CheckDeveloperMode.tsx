/*
 * Shows a one-field form on a sheet and passes the typed value to its owner once it is filled in.
 * The sheet's button and the keyboard's submit key run the same `submit`, so both are held to the
 * same rule.
 */
import { useForm } from 'react-hook-form';

import { I18n } from '@/foundation/texts/I18n';

import { FormInput } from './FormInput';
import { FormSheet } from './FormSheet';

export interface ICheckDeveloperModeFormData {
  clientSecretAPI: string;
}

interface Props {
  closeDialog: () => void;
  onSubmit: (data: ICheckDeveloperModeFormData) => void;
}

/** Asks for the app's secret. */
export const CheckDeveloperMode = ({ closeDialog, onSubmit }: Props) => {
  const { control, handleSubmit } = useForm<ICheckDeveloperModeFormData>({
    mode: 'onBlur',
    defaultValues: { clientSecretAPI: '' },
  });
  const submit = () =>
    void handleSubmit((data) => {
      // Reached only with a valid form; an empty field keeps the dialog open with its message. The
      // dialog is told to close before the owner gets the data.
      closeDialog();
      onSubmit(data);
    })();
  return (
    <FormSheet title="Developer mode" titleButton="Validate" onSubmit={submit}>
      <FormInput
        control={control}
        name="clientSecretAPI"
        rules={{ required: I18n.t('This_field_is_required') }}
        isUseDefaultValidation={false}
        label="Client code"
        placeholder="Enter secret code"
        required
        password
        autoFocus
        onSubmitEditing={submit}
      />
    </FormSheet>
  );
};
