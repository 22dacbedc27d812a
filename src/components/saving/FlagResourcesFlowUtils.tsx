/*
 * Runs the dialogs and requests that put an item into folders or take it out. Both flows open a
 * sheet and return at once; the result comes later through the callbacks of `Outcome`. Saving can
 * branch off into making a new folder, which leads to that folder's screen without saving the
 * item. Removing asks for a yes before it looks up any folders.
 */
import { getErrorMessage, getRefusalReason } from '@/foundation/helpers/errors';
import type { ResourceType } from '@/foundation/records/content';
import type { FolderRecord } from '@/foundation/records/myContent';
import type { EntityId } from '@/foundation/records/paging';
import { I18n } from '@/foundation/texts/I18n';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { myFolderRequests } from '@/services/myFolderRequests';

import { ChooseFolderToSaveResource } from './ChooseFolderToSaveResource';
import { CreateNewMyFolder } from './CreateNewMyFolder';

interface Outcome {
  /** Once the server has done it. */
  onCompleted?: () => void;
  onFailed?: (message: string) => void;
  /** The member said no, or went to make a folder instead. */
  onCanceld?: () => void;
}

interface SaveOptions extends Outcome {
  title?: string;
  buttonTitle?: string;
}

interface RemoveOptions extends Outcome {
  title?: string;
  description?: string;
  /** Every folder that holds the item unless they are given. */
  folderIds?: EntityId[];
}

const idsOf = (folders: FolderRecord[]) => folders.map(({ collection_id }) => collection_id);

/**
 * Handles both results in one `then`, so a refused request ends in `onFailed` and the promise
 * still resolves. With a `catch` behind it instead, an error thrown by `onCompleted` would be
 * taken for a failed request.
 */
const report = (request: Promise<void>, { onCompleted, onFailed }: Outcome) =>
  request.then(
    () => onCompleted?.(),
    (error) => onFailed?.(getRefusalReason(error)),
  );

/** The new folder is empty: the member fills it on its own screen. */
const createFolder = async (type: ResourceType, folderName: string) => {
  // If this fails, the error leaves the function before any navigation, and `askForFolder` shows
  // it in a dialog.
  const folderId = await myFolderRequests.createNewMyFolderRequest(type, folderName);
  if (type === 'article') {
    // The menu is switched before the folder's screen is opened, so the order of the two calls
    // matters.
    AppNavigator.jumpToMenu(ROUTE_NAMES.MY_ARTICLE_STACK);
    AppNavigator.navigate(ROUTE_NAMES.MY_SAVED_ARTICLE_FOLDER, { folderId, folderName });
  } else {
    AppNavigator.jumpToMenu(ROUTE_NAMES.MY_RECIPE_STACK);
    AppNavigator.navigate(ROUTE_NAMES.MY_SAVED_RECIPE_FOLDER, { folderId, folderName });
  }
};

const askForFolder = (type: ResourceType) =>
  AppDialog.showCustomContentBottomSheet(({ closeDialog }) => (
    <CreateNewMyFolder
      closeDialog={closeDialog}
      onSubmitCreate={({ folderName }) =>
        createFolder(type, folderName).catch((error) => AppDialog.showDialogError({ message: getErrorMessage(error) }))
      }
    />
  ));

/** Puts a recipe or article into a member's folders, or takes it out. The caller keeps guests away. */
export const FlagResourcesFlowUtils = {
  addFlagResource(itemId: EntityId, type: ResourceType, { title, buttonTitle, ...outcome }: SaveOptions = {}) {
    AppDialog.showCustomContentBottomSheet(({ closeDialog }) => (
      <ChooseFolderToSaveResource
        type={type}
        resourceId={itemId}
        title={title ?? I18n.t('Save_Item_to_my_folders')}
        buttonTitle={buttonTitle ?? I18n.t('Save_Item')}
        closeDialog={closeDialog}
        onCreateFolderRequest={() => {
          // The caller hears of this as cancelled, because making a folder doesn't save the item.
          outcome.onCanceld?.();
          askForFolder(type);
        }}
        onSubmit={(folders) => {
          // Confirming without a choice sends no request and calls none of the callbacks.
          if (folders.length === 0) return;
          void report(myFolderRequests.saveResourceToFoldersRequest(itemId, idsOf(folders)), outcome);
        }}
      />
    ));
  },

  removeFlagResource(itemId: EntityId, type: ResourceType, options: RemoveOptions = {}) {
    // Whatever remains after the texts and the ids are taken out is the set of callbacks.
    const { title, description, folderIds, ...outcome } = options;
    const remove = async () => {
      let ids = folderIds;
      try {
        // Given ids make the lookup needless: `all` stays empty and `??=` keeps them, even if the
        // list is empty. Otherwise the folders that hold the item are picked: if two of three are
        // flagged 'True', those two ids are sent.
        const all = ids ? [] : await myFolderRequests.getListMyFoldersRequest(type, itemId);
        ids ??= idsOf(all.filter(({ is_flagged }) => is_flagged === 'True'));
      } catch (error) {
        // A failed lookup ends the flow, since without the ids it isn't known what to remove.
        outcome.onFailed?.(getErrorMessage(error));
        return;
      }
      await report(myFolderRequests.removeResourceFromFoldersRequest(itemId, ids), outcome);
    };
    AppDialog.showDecisionBottomSheet({
      title: title ?? I18n.t('Remove_item_from_folder'),
      desciption: description ?? I18n.t('Are_you_sure_you_want_to_remove_this_item_from_saved_items_'),
      lstDecisions: [
        { title: I18n.t('Yes__Remove'), decisionType: 'positive', onTapped: () => void remove() },
        { title: I18n.t('Cancel'), decisionType: 'cancel', onTapped: outcome.onCanceld },
      ],
    });
  },
};
