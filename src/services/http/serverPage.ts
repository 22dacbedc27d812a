import { Validations } from '@/foundation/helpers/Validations';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

/** Shows a page that a server sent in place of data. A second one takes the first one's place. */
export const showServerPage = (body: unknown) => {
  if (Validations.isHtmlPage(body))
    AppNavigator.navigate(ROUTE_NAMES.WEB_PAGE_VIEW, { source: String(body) }, 'web_page_view_error');
};
