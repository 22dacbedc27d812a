/*
 * Sets up `FolderNameSheet` for an existing folder, with a pair of buttons of which the main one
 * runs the sheet's own `submit`.
 */
import { I18n } from '@/foundation/texts/I18n';

import { FolderNameSheet, type ICreateFolderFormData } from './FolderNameSheet';
import { SheetButtons } from './SheetButtons';

interface Props {
  /** The name that it has. */
  initValue: ICreateFolderFormData;
  onSubmitCreate: (data: ICreateFolderFormData) => void;
  onDeleteFolder: () => void;
  closeDialog: () => void;
}

/** Renames a folder, or starts its deletion. */
export const EditMyFolder = ({ onDeleteFolder, ...props }: Props) => (
  <FolderNameSheet
    {...props}
    title={I18n.t('Edit_Folder')}
    buttons={(submit) => (
      <SheetButtons
        second={I18n.t('Delete_Folder')}
        onSecond={() => {
          // Closing comes first, so that whatever `onDeleteFolder` opens comes after this sheet.
          props.closeDialog();
          onDeleteFolder();
        }}
        main={I18n.t('Save')}
        onMain={submit}
      />
    )}
  />
);
