/*
 * Sets up the shared folder and upload workers for recipes, with the recipe request, the type
 * 'recipe' and the recipe actions. A new kind of action for folders or uploads has to be added to
 * the shared factory first, and then both here and for articles.
 */
import { myRecipeRequests } from '@/services/myContentRequests';

import { createMyContentWorkers } from '../myContent/createMyContentWorkers';
import * as actions from './actions';

export const myRecipeWorkers = createMyContentWorkers({
  type: 'recipe',
  getUploaded: myRecipeRequests.getUploaded,
  folders: {
    stateChanged: actions.recipeFoldersDataStateChanged,
    hasProblem: actions.recipeFolderHasProblem,
    listUpdated: actions.recipeFolderListUpdated,
    startLoadList: actions.recipeFolderStartLoadList,
    createNew: actions.recipeFolderCreateNew,
    edit: actions.recipeFolderEdit,
    remove: actions.recipeFolderDelete,
  },
  uploads: {
    stateChanged: actions.myUploadedRecipeStateChanged,
    hasProblem: actions.myUploadedRecipeHasProblem,
    listUpdated: actions.myUploadedRecipeListUpdated,
    startLoadList: actions.myUploadedRecipeStartLoadList,
    loadMoreList: actions.myUploadedRecipeLoadMoreList,
  },
});
