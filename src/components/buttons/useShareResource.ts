/*
 * Builds the address of an item's page, opens the sharing and, once something was shared, records
 * it for a signed-in user.
 */
import { AppConstants } from '@/foundation/constants/AppConstants';
import { MissionType } from '@/foundation/constants/MissionType';
import type { ContentItem, ResourceType } from '@/foundation/records/content';
import { share } from '@/platform/share';
import { setFlag } from '@/services/flagRequests';
import { useAppSelector } from '@/store/hooks';
import { useDailyMission } from '@/store/missions/useDailyMission';
import { AuthSelector } from '@/store/selectors';

/**
 * `type` picks the entry, so each `ResourceType` needs one here, with `{id}` in its address.
 */
const KINDS = {
  recipe: { address: AppConstants.URL_RECIPE_DETAIL, mission: MissionType.SharedRecipe },
  article: { address: AppConstants.URL_ARTICLE_DETAIL, mission: MissionType.SharedArticle },
};

/** Shares the web page of a recipe or article. A member's sharing counts towards a mission, else as an interaction. */
export const useShareResource = () => {
  const isSignedIn = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const { completeMission } = useDailyMission();

  return async ({ entity_id: id, title }: Pick<ContentItem, 'entity_id' | 'title'>, type: ResourceType) => {
    const { address, mission } = KINDS[type];
    // A rejected share counts as not shared, so nothing is recorded.
    const isShared = await share({ message: address.replace('{id}', String(id)), title }).catch(() => false);
    // The order matters: the mission is tried only after a share by a signed-in user, and the flag
    // below is set only if `completeMission` gives a falsy result.
    if (!isShared || !isSignedIn || (await completeMission(mission))) return;
    await setFlag('social_interaction', id).catch(() => undefined);
  };
};
