import { getMediaFile } from '@/foundation/helpers/media';
import { getNameUser } from '@/foundation/helpers/people';
import type { ListedRecipe, RecipeItem } from '@/foundation/records/recipes';

/** Adds the plain fields that cards read. A field that the server itself sends wins. */
export const listedRecipe = (recipe: RecipeItem): ListedRecipe => ({
  image: getMediaFile(recipe.field_thumbnail),
  rating: recipe.field_five_start_rating?.vote_average,
  author: getNameUser(recipe.uid?.user_idp_data),
  total_comment: recipe.count_user_review?.num_of_reviewer,
  created: recipe.created_timestamp,
  ...recipe,
});
