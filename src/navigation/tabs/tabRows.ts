import { I18n } from '@/foundation/texts/I18n';

import type { MenuRow } from '../dialogs/DialogContents';
import { ROUTE_NAMES } from '../routeNames';
import type { TabName } from '../routeParams';

export interface TabRow extends MenuRow {
  field_field_screen_schema: TabName;
  field_icon_code: string;
}

const row = (title: string, tab: TabName, icon: string): TabRow => ({
  title,
  field_field_screen_schema: tab,
  field_icon_code: icon,
});

/** The sections of the app in their order. */
export const tabRows = (isWevoAvailable: boolean): TabRow[] => [
  row('Home', ROUTE_NAMES.TAB_HOME, 'menu_home'),
  row(I18n.t('RECIPE.TAB_NAME'), ROUTE_NAMES.TAB_RECIPE, 'menu_recipes'),
  row(I18n.t('ARTICLE.TAB_NAME'), ROUTE_NAMES.TAB_ARTICLE, 'menu_articles'),
  row('Shop', ROUTE_NAMES.TAB_SHOP, 'menu_shop'),
  row(I18n.t('FORUM.TAB_NAME'), ROUTE_NAMES.TAB_FORUM, 'menu_forum'),
  row('Notifications', ROUTE_NAMES.TAB_NOTIFICATIONS, 'menu_notify'),
  row('Events', ROUTE_NAMES.TAB_EVENT, 'menu_event'),
  ...(isWevoAvailable ? [row('Deliver', ROUTE_NAMES.TAB_DINE_WEVO, 'menu_dine')] : []),
];

/** The tabs in the bar and those behind its More button. */
export interface Arrangement {
  visible: readonly TabRow[];
  hidden: readonly TabRow[];
}

export const arrange = (rows: readonly TabRow[], limit: number): Arrangement => ({
  visible: rows.slice(0, limit),
  hidden: rows.slice(limit),
});

/** A hidden section that is opened takes the last place in the bar; whatever stood there moves behind More. */
export const bringForward = (arrangement: Arrangement, tab: string): Arrangement => {
  const { visible, hidden } = arrangement;
  const opened = hidden.find((one) => one.field_field_screen_schema === tab);
  const last = visible.at(-1);
  if (!opened || !last) return arrangement;
  return { visible: [...visible.slice(0, -1), opened], hidden: [...hidden.filter((one) => one !== opened), last] };
};
