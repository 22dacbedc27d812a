import { usePagedList } from '@/foundation/hooks/usePagedList';
import type { PagedResponse } from '@/foundation/records/paging';
import { useSavedItems } from '@/store/savedItems';

import type { Resource } from './ResourceCard';

/** A paged list of recipes or articles that follows what is saved, here or on any other screen. */
export const useResourceList = (question: unknown, ask: (page: number) => Promise<PagedResponse<Resource>>) => {
  const list = usePagedList(question, ask);
  useSavedItems(list.changeItems);
  return list;
};
