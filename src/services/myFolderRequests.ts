import type { ResourceType } from '@/foundation/records/content';
import type { FolderRecord } from '@/foundation/records/myContent';
import type { EntityId } from '@/foundation/records/paging';

import { toDone, toList, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi } from './clients';
import { clearFlag, setFlag } from './flagRequests';
import { pathOf } from './http/addresses';

/** The member's folders of saved recipes and of saved articles. */
export const myFolderRequests = {
  /** Asked for one item, each folder says whether the item lies in it. */
  getListMyFoldersRequest: (type: ResourceType, resourceId?: EntityId) =>
    CmsApi.get(pathOf(ApiEndPoint.getAllMyFolders, { type }), { entity_id: resourceId }).then(toList<FolderRecord>),
  /** Gives the new folder's id, 0 when the service names none. */
  createNewMyFolderRequest: async (type: ResourceType, name: string): Promise<EntityId> => {
    const body = await CmsApi.post(pathOf(ApiEndPoint.creatwMyFolder, { type }), { name });
    return toRecord<{ data?: { collection_id?: EntityId } }>(body).data?.collection_id ?? 0;
  },
  editMyFolderRequest: (type: ResourceType, id: EntityId, name: string) =>
    CmsApi.patch(pathOf(ApiEndPoint.editMyFolder, { type, id }), { name }).then(toDone),
  deleteMyFolderRequest: (type: ResourceType, id: EntityId) =>
    CmsApi.deleteWithBody(pathOf(ApiEndPoint.editMyFolder, { type, id })).then(toDone),

  saveResourceToFoldersRequest: (resourceId: EntityId, folderIds: EntityId[]) =>
    setFlag('content_save', resourceId, { collection_id: folderIds }),
  removeResourceFromFoldersRequest: (resourceId: EntityId, folderIds: EntityId[]) =>
    clearFlag('content_save', resourceId, { collection_id: folderIds }),
};
