/*
 * Fills an empty discussion list with a picture, a text and a button to the forum tab. The isSaved
 * flag changes the text alone; the button is the same for both lists.
 */
import { I18n } from '@/foundation/texts/I18n';
import { Images } from '@/foundation/theme/Images';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { EmptyState } from './EmptyState';

const goToForum = () => AppNavigator.returnToTab(ROUTE_NAMES.TAB_FORUM);

/**
 * Without isSaved the text speaks of the member's own discussions. The paddingTop of 15 replaces
 * EmptyState's usual 32.
 */
export const MyFavoriteDiscussionsListEmpty = ({ isSaved = false }: { isSaved?: boolean }) => (
  <EmptyState
    picture={Images.favorite_empty}
    text={I18n.t(
      isSaved
        ? 'You_do_not_have_any_discussions_in_wish_list_now__add_now'
        : 'Looks_like_you_haven_t_uploaded_any_discussion_yet__try_uploading_one_now_',
    )}
    gap="large"
    paddingTop={15}
    action={{ title: I18n.t('Go_to_discussion'), gap: 38, onTapped: goToForum }}
  />
);
