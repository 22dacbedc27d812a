/*
 * Shows a sheet with one text field and hands on the folder name once it passes validation. One
 * submit function serves the sheet itself, the keyboard's submit key and any extra buttons, so the
 * same checks stand before each of them. A name that fails leaves the sheet open with an error at
 * the field.
 */
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';

import { Validations } from '@/foundation/helpers/Validations';
import { I18n } from '@/foundation/texts/I18n';

import { FormInput } from '../forms/FormInput';
import { FormSheet } from '../forms/FormSheet';

export interface ICreateFolderFormData {
  folderName: string;
}

interface Props {
  title: string;
  titleButton?: string;
  initValue?: ICreateFolderFormData;
  /** Called with a valid name, after the sheet has closed. */
  onSubmitCreate: (data: ICreateFolderFormData) => void;
  closeDialog: () => void;
  /** Buttons under the field; they get what submits the form. */
  buttons?: (submit: () => void) => ReactNode;
}

/** Asks for the name of a folder. */
export const FolderNameSheet = ({ title, titleButton, initValue, onSubmitCreate, closeDialog, buttons }: Props) => {
  // Validation first runs when the field loses focus or on submit. Without initValue the field
  // starts as an empty string, which keeps it controlled from the first render.
  const { control, handleSubmit } = useForm<ICreateFolderFormData>({
    mode: 'onBlur',
    values: initValue ?? { folderName: '' },
  });
  const submit = () =>
    void handleSubmit((data) => {
      // Runs only for valid data. The sheet is closed before the name is handed on, so a dialog
      // that onSubmitCreate opens comes after this close and not before it.
      closeDialog();
      onSubmitCreate(data);
    })();
  return (
    <FormSheet title={title} titleButton={titleButton} onSubmit={submit}>
      <FormInput
        control={control}
        name="folderName"
        rules={{
          required: I18n.t('This_field_is_required'),
          validate: {
            ends: (name) =>
              Validations.START_OR_END_WITH_WHITESPACE.test(name) ||
              I18n.t('No_leading_and_trailing_spaces_are_allowed_'),
            letters: (name) =>
              Validations.VALID_NAME.test(name) ||
              I18n.t('SPECIAL_CHARACTER_ERROR_MESSAGE.FOLDER_NAME_INVALID_MESSAGE'),
          },
        }}
        label={I18n.t('Folder_Name')}
        placeholder={I18n.t('Enter_the_folder_name')}
        required
        autoFocus
        onSubmitEditing={submit}
      />
      {buttons?.(submit)}
    </FormSheet>
  );
};
