import type { FolderRecord } from '@/foundation/records/myContent';
import type { EntityId, LoadingFlags } from '@/foundation/records/paging';

export type FolderList = LoadingFlags & { lstFolders: FolderRecord[] };

export interface NewFolderPayload {
  folderName: string;
  /** Gets the id of the new folder, 0 when the server named none. */
  onCompleted?: (collectionId: EntityId) => void;
}

export interface EditFolderPayload {
  folderId: EntityId;
  folderName: string;
  onCompleted?: () => void;
}

export interface DeleteFolderPayload {
  folderId: EntityId;
  onCompleted?: () => void;
}

export interface UploadedListPayload {
  itemsPerPage: number;
  /** A moderation state, or "" for all. */
  state: string;
  page?: number;
  /** Recipes only, like the order. */
  sortBy?: string;
  sortOrder?: string;
}
