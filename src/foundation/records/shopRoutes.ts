import type { EntityId } from './paging';

/** The page of a category or of a brand. */
export interface ProductCategoryDetailParams {
  data: { tid: EntityId; name?: string };
  isBrand?: boolean;
}
