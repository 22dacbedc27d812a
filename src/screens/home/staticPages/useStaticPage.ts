import { useEffect } from 'react';

import { isEmpty } from '@/foundation/helpers/values';
import { useRequest } from '@/foundation/hooks/useRequest';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import type { StaticPageItem } from '@/services/staticPageRequests';

/** A failure without a word has been told already, by a dialog or a page of its own. */
const unlessTold = (error: unknown): StaticPageItem[] => {
  if (isEmpty(error)) return [];
  throw error;
};

/** Fetches a page each time its screen opens; without it there is nothing to stay for. */
export const useStaticPage = (ask: () => Promise<StaticPageItem[]>) => {
  const { data, problem } = useRequest('', () => ask().catch(unlessTold));
  useEffect(() => {
    if (!problem) return;
    AppDialog.showDialogError({
      message: problem,
      onTappedButton(close) {
        close();
        AppNavigator.goBack();
      },
    });
  }, [problem]);
  return data;
};
