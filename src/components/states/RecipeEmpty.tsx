import { I18n } from '@/foundation/texts/I18n';
import { Images } from '@/foundation/theme/Images';

import { EmptyState } from './EmptyState';

/** A member's own recipes, or with `saved` the ones in a folder. */
export const RecipeEmpty = ({ type }: { type?: string }) => (
  <EmptyState
    picture={Images.recipe_empty_list}
    text={I18n.t(
      type === 'saved'
        ? 'You_do_not_have_saved_recipes__save_one_now_'
        : 'You_have_not_uploaded_any_recipes_yet__upload_one_now',
    )}
  />
);
