/*
 * Gives `FolderNameSheet` the title and the button text for a new folder and passes the other
 * props on unchanged.
 */
import { I18n } from '@/foundation/texts/I18n';

import { FolderNameSheet, type ICreateFolderFormData } from './FolderNameSheet';

interface Props {
  initValue?: ICreateFolderFormData;
  onSubmitCreate: (data: ICreateFolderFormData) => void;
  closeDialog: () => void;
}

export const CreateNewMyFolder = (props: Props) => (
  <FolderNameSheet {...props} title={I18n.t('Create_New_Folder')} titleButton={I18n.t('Create')} />
);
