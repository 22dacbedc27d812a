/*
 * Gives components a function that saves an item or removes it from the saved ones. A signed-in
 * tap goes to FlagResourcesFlowUtils, with texts picked by the resource type. Only when that flow
 * reports completion is the matching store action called, so a failed attempt shows a toast and
 * leaves the store's mark as it was. Saving then offers a jump to the member's folders; removing
 * ends without a further dialog.
 */
import { isBookmarked } from '@/foundation/helpers/marks';
import type { ContentItem, ResourceType } from '@/foundation/records/content';
import { I18n, type TextKey } from '@/foundation/texts/I18n';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import { bookmarkArticleChanged } from '@/store/articles/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { bookmarkRecipeChanged } from '@/store/recipes/actions';
import { AuthSelector } from '@/store/selectors';

import { FlagResourcesFlowUtils } from './FlagResourcesFlowUtils';

interface Kind {
  chooser: TextKey;
  button: TextKey;
  removal: TextKey;
  question: TextKey;
  success: TextKey;
  folders: typeof ROUTE_NAMES.MY_RECIPE_STACK | typeof ROUTE_NAMES.MY_ARTICLE_STACK;
}

/**
 * Being a Record over ResourceType, this makes the compiler demand an entry here for a new type.
 */
const KINDS: Record<ResourceType, Kind> = {
  recipe: {
    chooser: 'Save_Recipe_to_my_folders',
    button: 'Save_Recipe',
    removal: 'Remove_recipes_from_folder',
    question: 'Are_you_sure_you_want_to_remove_this_recipe_from_saved_recipes_',
    success: 'Recipe_saved_successfully',
    folders: ROUTE_NAMES.MY_RECIPE_STACK,
  },
  article: {
    chooser: 'Save_Article_to_my_folders',
    button: 'Save_Article',
    removal: 'Remove_articles_from_folder',
    question: 'Are_you_sure_you_want_to_remove_this_article_from_saved_articles_',
    success: 'Article_saved_successfully',
    folders: ROUTE_NAMES.MY_ARTICLE_STACK,
  },
};

const sayIsSaved = ({ success, folders }: Kind) =>
  AppDialog.showDialogInfo({
    title: `${I18n.t('Successful')}!`,
    message: `${I18n.t(success)} \n ${I18n.t('Would_you_like_to_move_to_your_folder_now?')}`,
    titleButton: I18n.t('Yes'),
    titleButtonCancel: I18n.t('No'),
    onTappedButton(close) {
      // The dialog is closed before the jump, so it does not stay over the folders.
      close();
      AppNavigator.jumpToMenu(folders);
    },
  });

/**
 * Keyed like ResourceType, so change[type] finds the right action. Standing outside the hook, it
 * is the same object on each render.
 */
const changes = { recipe: bookmarkRecipeChanged, article: bookmarkArticleChanged };

/**
 * What a tap on the save mark of a recipe or article does. Every card that shows the item follows, whichever list it
 * stands in; a guest is led to the sign-in.
 */
export const useSaveToggle = () => {
  const isSignedIn = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const change = useAction(changes);

  return ({ entity_id: id, content_saved }: Pick<ContentItem, 'entity_id' | 'content_saved'>, type: ResourceType) => {
    // Comes before everything else, so a guest's tap starts no flow and touches no store.
    if (!isSignedIn) {
      AppNavigator.navigate(ROUTE_NAMES.REQUIRE_LOGIN);
      return;
    }
    const kind = KINDS[type];
    // Above the tabs, where the card may stand.
    const onFailed = (message: string) => AppDialog.showToast(message, { marginBottom: 100 });
    // The direction comes from the item as it was passed to this call: a marked one leads to the
    // question about removal, an unmarked one to the folder chooser.
    if (isBookmarked(content_saved)) {
      FlagResourcesFlowUtils.removeFlagResource(id, type, {
        title: I18n.t(kind.removal),
        description: I18n.t(kind.question),
        onCompleted: () => change[type]({ changedItemId: id, isSaved: false }),
        onFailed,
      });
    } else {
      FlagResourcesFlowUtils.addFlagResource(id, type, {
        title: I18n.t(kind.chooser),
        buttonTitle: I18n.t(kind.button),
        onCompleted() {
          // The mark is updated before the dialog opens, so it is right whichever answer follows.
          change[type]({ changedItemId: id, isSaved: true });
          sayIsSaved(kind);
        },
        onFailed,
      });
    }
  };
};
