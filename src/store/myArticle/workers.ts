/*
 * Binds the shared folder and upload workers to articles by handing them the article request, the
 * type 'article' and the article actions. The type goes along with each folder request, and the
 * separate actions keep these workers' results out of the recipe slice.
 */
import { myArticleRequests } from '@/services/myContentRequests';

import { createMyContentWorkers } from '../myContent/createMyContentWorkers';
import * as actions from './actions';

export const myArticleWorkers = createMyContentWorkers({
  type: 'article',
  getUploaded: myArticleRequests.getUploaded,
  folders: {
    stateChanged: actions.articleFoldersDataStateChanged,
    hasProblem: actions.articleFolderHasProblem,
    listUpdated: actions.articleFolderListUpdated,
    startLoadList: actions.articleFolderStartLoadList,
    createNew: actions.articleFolderCreateNew,
    edit: actions.articleFolderEdit,
    remove: actions.articleFolderDelete,
  },
  uploads: {
    stateChanged: actions.myUploadedArticleStateChanged,
    hasProblem: actions.myUploadedArticleHasProblem,
    listUpdated: actions.myUploadedArticleListUpdated,
    startLoadList: actions.myUploadedArticleStartLoadList,
    loadMoreList: actions.myUploadedArticleLoadMoreList,
  },
});
