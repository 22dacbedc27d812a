import { I18n } from '@/foundation/texts/I18n';
import { Images } from '@/foundation/theme/Images';

import { EmptyState } from './EmptyState';

/** A member's own articles, or with `saved` the ones in a folder. */
export const ArticleEmpty = ({ type }: { type?: string }) => (
  <EmptyState
    picture={Images.img_empty_comment_recipe}
    text={I18n.t(
      type === 'saved'
        ? 'You_do_not_have_saved_articles__save_one_now_'
        : 'You_do_not_have_uploaded_articles__create_one_now_',
    )}
  />
);
