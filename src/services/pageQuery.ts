import { AppConstants } from '@/foundation/constants/AppConstants';

/** Which page of a list; pages count from 0. */
export interface PageRequest {
  itemsPerPage?: number;
  page?: number;
}

/** The page as the services ask for it. */
export const pageQuery = ({ itemsPerPage = AppConstants.DEFAULT_ITEMS_PER_PAGE, page = 0 }: PageRequest = {}) => ({
  items_per_page: itemsPerPage,
  page,
});
