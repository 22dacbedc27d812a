/*
 * Defines the Redux actions for a member's recipe folders and uploaded recipes. A screen's request
 * goes to the recipe workers, which answer with list, state and problem actions for the reducer.
 * The payload types are shared with the article actions, while the type strings are separate, so
 * that a recipe action doesn't reach the article slice.
 */
import { createAction } from '@reduxjs/toolkit';

import type { FolderRecord, UploadedResourceItem } from '@/foundation/records/myContent';
import type { EntityId, LoadingFlags, PagedResponse } from '@/foundation/records/paging';

import type * as payloads from '../myContent/types';

// Folders of saved recipes.
export const recipeFoldersDataStateChanged = createAction<Partial<LoadingFlags> | undefined>(
  'RECIPE_FOLDERS_DATA_STATE_CHANGED',
);
/**
 * Sets the folders anew, dropping those held before.
 */
export const recipeFolderListUpdated = createAction<FolderRecord[]>('RECIPE_FOLDER_LIST_UPDATED');
/**
 * The folder is matched by collection_id and replaced whole, so the payload must be a complete
 * record.
 */
export const recipeFolderItemUpdated = createAction<FolderRecord>('RECIPE_FOLDER_ITEM_UPDATED');
/** An empty text says that the member has read the last problem. */
export const recipeFolderHasProblem = createAction<string>('RECIPE_FOLDER_HAS_PROBLEM');
/** With the id of a recipe, each folder tells whether that recipe lies in it. */
export const recipeFolderStartLoadList = createAction<{ resourceId?: EntityId }>('RECIPE_FOLDER_START_LOAD_LIST');
export const recipeFolderCreateNew = createAction<payloads.NewFolderPayload>('RECIPE_FOLDER_CREATE_NEW');
export const recipeFolderEdit = createAction<payloads.EditFolderPayload>('RECIPE_FOLDER_EDIT');
export const recipeFolderDelete = createAction<payloads.DeleteFolderPayload>('RECIPE_FOLDER_DELETE');

// Uploaded recipes.
export const myUploadedRecipeStartLoadList = createAction<payloads.UploadedListPayload>(
  'MY_UPLOADED_RECIPE_START_LOAD_LIST',
);
export const myUploadedRecipeLoadMoreList = createAction<payloads.UploadedListPayload>(
  'MY_UPLOADED_RECIPE_LOAD_MORE_LIST',
);
/**
 * Carries one page with its pager, which the reducer merges into the held uploads.
 */
export const myUploadedRecipeListUpdated = createAction<PagedResponse<UploadedResourceItem>>(
  'MY_UPLOADED_RECIPE_LIST_UPDATED',
);
/**
 * Matched by entity_id; an upload that isn't held is not added.
 */
export const myUploadedRecipeItemUpdated = createAction<UploadedResourceItem>('MY_UPLOADED_RECIPE_ITEM_UPDATED');
export const myUploadedRecipeStateChanged = createAction<Partial<LoadingFlags> | undefined>(
  'MY_UPLOADED_RECIPE_STATE_CHANGED',
);
export const myUploadedRecipeHasProblem = createAction<string>('MY_UPLOADED_RECIPE_HAS_PROBLEM');
