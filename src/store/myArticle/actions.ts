/*
 * Defines the Redux actions for a member's article folders and uploaded articles. The start,
 * load-more, create, edit and delete actions are requests that the article workers listen to. The
 * list, state and problem actions carry the outcome to the reducer, and the item actions let a
 * single changed record be put in place without a reload.
 */
import { createAction } from '@reduxjs/toolkit';

import type { FolderRecord, UploadedResourceItem } from '@/foundation/records/myContent';
import type { EntityId, LoadingFlags, PagedResponse } from '@/foundation/records/paging';

import type * as payloads from '../myContent/types';

// Folders of saved articles.
export const articleFoldersDataStateChanged = createAction<Partial<LoadingFlags> | undefined>(
  'ARTICLE_FOLDERS_DATA_STATE_CHANGED',
);
/**
 * The payload replaces the held folders as a whole.
 */
export const articleFolderListUpdated = createAction<FolderRecord[]>('ARTICLE_FOLDER_LIST_UPDATED');
/**
 * Swaps the held folder with the same collection_id; an unknown id adds nothing.
 */
export const articleFolderItemUpdated = createAction<FolderRecord>('ARTICLE_FOLDER_ITEM_UPDATED');
/** An empty text says that the member has read the last problem. */
export const articleFolderHasProblem = createAction<string>('ARTICLE_FOLDER_HAS_PROBLEM');
/** With the id of an article, each folder tells whether that article lies in it. */
export const articleFolderStartLoadList = createAction<{ resourceId?: EntityId }>('ARTICLE_FOLDER_START_LOAD_LIST');
export const articleFolderCreateNew = createAction<payloads.NewFolderPayload>('ARTICLE_FOLDER_CREATE_NEW');
export const articleFolderEdit = createAction<payloads.EditFolderPayload>('ARTICLE_FOLDER_EDIT');
export const articleFolderDelete = createAction<payloads.DeleteFolderPayload>('ARTICLE_FOLDER_DELETE');

// Uploaded articles.
export const myUploadedArticleStartLoadList = createAction<payloads.UploadedListPayload>(
  'MY_UPLOADED_ARTICLE_START_LOAD_LIST',
);
/**
 * Takes the same query as the first load; the two differ in the loading flag that the worker
 * raises.
 */
export const myUploadedArticleLoadMoreList = createAction<payloads.UploadedListPayload>(
  'MY_UPLOADED_ARTICLE_LOAD_MORE_LIST',
);
export const myUploadedArticleListUpdated = createAction<PagedResponse<UploadedResourceItem>>(
  'MY_UPLOADED_ARTICLE_LIST_UPDATED',
);
export const myUploadedArticleItemUpdated = createAction<UploadedResourceItem>('MY_UPLOADED_ARTICLE_ITEM_UPDATED');
/**
 * Flags left out of the payload go off, so dispatching without a payload ends all loading.
 */
export const myUploadedArticleStateChanged = createAction<Partial<LoadingFlags> | undefined>(
  'MY_UPLOADED_ARTICLE_STATE_CHANGED',
);
export const myUploadedArticleHasProblem = createAction<string>('MY_UPLOADED_ARTICLE_HAS_PROBLEM');
