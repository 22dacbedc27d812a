import { useEffect } from 'react';

import { useRequest } from '@/foundation/hooks/useRequest';
import { AppDialog } from '@/navigation/AppDialog';
import { AppNavigator } from '@/navigation/AppNavigator';
import type { StaticPageItem } from '@/services/staticPageRequests';

/** Fetches a page each time its screen opens; without it there is nothing to stay for. */
export const useStaticPage = (ask: () => Promise<StaticPageItem[]>) => {
  const { data, problem } = useRequest('', ask);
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
