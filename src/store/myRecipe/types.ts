/*
 * Shapes the recipe slice: folders as one whole list, uploads as a paged list, and one problem for
 * both.
 */
import type { UploadedResourceItem } from '@/foundation/records/myContent';
import type { PagedListState, SliceError } from '@/foundation/records/paging';

import type { FolderList } from '../myContent/types';

export interface MyRecipeState {
  recipeFolders: FolderList;
  uploadedRecipes: PagedListState & { lstUploadedRecipes: UploadedResourceItem[] };
  error?: SliceError;
}
