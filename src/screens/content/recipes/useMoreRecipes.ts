import { useRef, useState } from 'react';

import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { RecipesSelector } from '@/store/selectors';

/** The endless list at the foot of the tab: one page is on the way at a time, and one that failed can be had again. */
export const useMoreRecipes = () => {
  const { data, needLoadMore } = useAppSelector(RecipesSelector.getMoreRecipeData);
  const { getMoreRecipeListRequest } = useAction(actions);
  const isBusy = useRef(false);
  const [isLoading, setIsLoading] = useState(false);
  const [problem, setProblem] = useState<string>();

  const loadMore = () => {
    // The first page comes with the sections.
    if (!data || !needLoadMore || isBusy.current) return;
    isBusy.current = true;
    setIsLoading(true);
    getMoreRecipeListRequest({
      callback(received, reason) {
        isBusy.current = false;
        setIsLoading(false);
        setProblem(received === null ? reason : undefined);
      },
    });
  };
  return { data, isLoading, problem, loadMore };
};
