/*
 * Builds the workers that load and change a member's folders and load the uploads, for one
 * resource type. A request action starts a worker, which calls the service inside loadList and
 * puts the result into the store with a listUpdated action. Creating, editing or deleting a folder
 * ends by asking for the folder list again, so the store takes its folders from the server and not
 * from the change itself.
 */
import type { ResourceType } from '@/foundation/records/content';
import type { FolderRecord, UploadedResourceItem } from '@/foundation/records/myContent';
import type { EntityId, PagedResponse } from '@/foundation/records/paging';
import type { myRecipeRequests } from '@/services/myContentRequests';
import { myFolderRequests } from '@/services/myFolderRequests';

import { call, put, type Worker } from '../effects';
import { type Creator, latest } from '../latest';
import { type ListActions, loadList } from '../loadList';
import type { DeleteFolderPayload, EditFolderPayload, NewFolderPayload, UploadedListPayload } from './types';

/**
 * What differs between the resource types. The `stateChanged` and `hasProblem` actions come in
 * through ListActions, which loadList receives as a whole.
 */
interface Kind {
  type: ResourceType;
  getUploaded: typeof myRecipeRequests.getUploaded;
  folders: ListActions & {
    listUpdated: Creator<FolderRecord[]>;
    startLoadList: Creator<{ resourceId?: EntityId }>;
    createNew: Creator<NewFolderPayload>;
    edit: Creator<EditFolderPayload>;
    remove: Creator<DeleteFolderPayload>;
  };
  uploads: ListActions & {
    listUpdated: Creator<PagedResponse<UploadedResourceItem>>;
    startLoadList: Creator<UploadedListPayload>;
    loadMoreList: Creator<UploadedListPayload>;
  };
}

/** A member's folders and uploads, the same for recipes and for articles. */
export const createMyContentWorkers = ({ type, getUploaded, folders, uploads }: Kind) => {
  const loadFolders = ({ resourceId }: { resourceId?: EntityId }) =>
    loadList('isFirstLoading', folders, function* () {
      yield* put(folders.listUpdated(yield* call(myFolderRequests.getListMyFoldersRequest, type, resourceId)));
    });

  /** Changes a folder, tells the screen, and loads the folders anew. */
  const change = <Payload extends { onCompleted?: (id: EntityId) => void }>(
    send: (payload: Payload) => Promise<EntityId | void>,
  ) =>
    function* (payload: Payload): Worker {
      // onCompleted stands after the request in the same generator, so a request that throws skips
      // it.
      const isDone = yield* loadList('isUpdating', folders, function* () {
        const id = yield* call(send, payload);
        // Editing and deleting may resolve without an id and then pass 0, which their callbacks,
        // declared without a parameter, ignore.
        payload.onCompleted?.(id ?? 0);
      });
      // The reload goes through the action, so it runs under the same worker as a load asked for
      // by a screen. A change that didn't succeed leaves the held list as it is.
      if (isDone) yield* put(folders.startLoadList({}));
    };

  // The flag is bound first and the query comes with the action. Both loads send the same request
  // and update the same list, differing just in the flag shown meanwhile.
  const loadUploads = (flag: 'isFirstLoading' | 'isLoadingMore') => (query: UploadedListPayload) =>
    loadList(flag, uploads, function* () {
      yield* put(uploads.listUpdated(yield* call(getUploaded, query)));
    });

  // Edits and deletions are keyed by folder id. A new folder has no id yet, so creations are keyed
  // by name.
  const sameFolder = ({ folderId }: { folderId: EntityId }) => folderId;
  return [
    latest(folders.startLoadList, loadFolders),
    latest(
      folders.createNew,
      change(({ folderName }: NewFolderPayload) => myFolderRequests.createNewMyFolderRequest(type, folderName)),
      ({ folderName }) => folderName,
    ),
    latest(
      folders.edit,
      change(({ folderId, folderName }: EditFolderPayload) =>
        myFolderRequests.editMyFolderRequest(type, folderId, folderName),
      ),
      sameFolder,
    ),
    latest(
      folders.remove,
      change(({ folderId }: DeleteFolderPayload) => myFolderRequests.deleteMyFolderRequest(type, folderId)),
      sameFolder,
    ),
    latest(uploads.startLoadList, loadUploads('isFirstLoading')),
    latest(uploads.loadMoreList, loadUploads('isLoadingMore')),
  ];
};
