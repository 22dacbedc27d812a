/*
 * Draws one menu row as a tab bar icon, with its pictures looked up by the row's icon code and its
 * badge taken from the store. The badge stays at 0 except on the notifications section, and there
 * too for a user without an access token.
 */
import type { ImageSourcePropType } from 'react-native';

import { TabBarIcon } from '@/components/headers/TabBarIcon';
import { Images } from '@/foundation/theme/Images';
import { useAppSelector } from '@/store/hooks';
import { AuthSelector, NotificaionSelector } from '@/store/selectors';

import { ROUTE_NAMES } from '../routeNames';
import type { MenuRow } from './DialogContents';

interface Props {
  item: MenuRow;
  label: string;
  focused?: boolean;
  directtion?: 'vertical' | 'horizontal';
}

/**
 * The cast lets any code serve as a key, so an unknown one gives undefined rather than a type
 * error.
 */
const pictures = Images as Record<string, ImageSourcePropType | undefined>;

/** A section of the app in the bar or in a menu. A member sees how many notifications are unread. */
export const MenuIcon = ({ item, label, focused, directtion = 'horizontal' }: Props) => {
  const isMember = !!useAppSelector(AuthSelector.getUserInfo)?.access_token;
  const unread = useAppSelector(NotificaionSelector.getTotalUnreadNotification);
  const { field_icon_code: icon = '', field_field_screen_schema: section } = item;
  return (
    <TabBarIcon
      label={label}
      directtion={directtion}
      focused={focused}
      source={pictures[icon]}
      focusedSource={pictures[`${icon}_active`]}
      badgeCount={isMember && section === ROUTE_NAMES.TAB_NOTIFICATIONS ? unread : 0}
    />
  );
};
