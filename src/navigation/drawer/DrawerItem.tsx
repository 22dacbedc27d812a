/*
 * Draws one row of the drawer's menu: a title that leads to the entry's page and, for some
 * entries, something more at the end. Two tables keyed by route name decide what a row shows, so a
 * row needs nothing but its entry. Each tap closes the drawer before it navigates. The messages
 * entry alone carries a badge, and opening it takes the unread count away.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BadgeView } from '@/components/people/BadgeView';
import { Pressable } from '@/components/basics/Pressable';
import { Text } from '@/components/basics/Text';
import { TouchableText } from '@/components/basics/TouchableText';
import { I18n, type TextKey } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { actions } from '@/store/actions';
import { useAction, useAppSelector } from '@/store/hooks';
import { AuthSelector, NotificaionSelector } from '@/store/selectors';

import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';
import type { MENU } from '../stacks';

/**
 * The union of the route names in all lists of MENU. An entry added there fails the type check
 * until TITLES names it.
 */
type Entry = (typeof MENU)[keyof typeof MENU][number];

/**
 * The four literals are let in beside the text keys; they go through I18n.t like the others.
 */
const TITLES: Record<Entry, TextKey | 'Messages' | 'Settings' | 'FAQ' | 'Report An Issue'> = {
  [ROUTE_NAMES.MY_PROFILE_STACK]: 'My_Profile',
  [ROUTE_NAMES.MY_RECIPE_STACK]: 'My_Recipes',
  [ROUTE_NAMES.MY_ARTICLE_STACK]: 'My_Articles',
  [ROUTE_NAMES.MY_ORDER]: 'My_Order',
  [ROUTE_NAMES.MY_FAVORITE_PRODUCT]: 'My_Favorite_Products',
  [ROUTE_NAMES.MY_FAVORITE_DISCUSSION]: 'My_Content',
  [ROUTE_NAMES.MY_REWARD_STACK]: 'My_Reward',
  [ROUTE_NAMES.PEOPLE_YOU_FOLLOW]: 'People_You_Follow',
  [ROUTE_NAMES.PEOPLE_YOU_BLOCK]: 'People_You_Block',
  [ROUTE_NAMES.REFERRAL_CODE]: 'Referral_Code',
  [ROUTE_NAMES.MESSAGES_STACK]: 'Messages',
  [ROUTE_NAMES.GENERAL_STACK]: 'Settings',
  [ROUTE_NAMES.ABOUT_US]: 'About_Us',
  [ROUTE_NAMES.CONTACT_US]: 'Contact_Us',
  [ROUTE_NAMES.FAQ]: 'FAQ',
  [ROUTE_NAMES.REPORT_ISSUE]: 'Report An Issue',
  [ROUTE_NAMES.TERM_AND_CONDITIONS]: 'Term___Conditions',
  [ROUTE_NAMES.PRIVACY_POLICY]: 'Privacy_Policy',
};

/** What some entries show at the end of their row. */
const SUFFIXES: Partial<Record<Entry, () => ReactNode>> = {
  // The values are components and are drawn as such, not called, so each may use hooks of its own.
  [ROUTE_NAMES.MY_RECIPE_STACK]: () => (
    <Create title="Submit_new_recipe" menu={ROUTE_NAMES.MY_RECIPE_STACK} screen={ROUTE_NAMES.CREATE_NEW_RECIPE} />
  ),
  [ROUTE_NAMES.MY_ARTICLE_STACK]: () => (
    <Create title="Add_new_article" menu={ROUTE_NAMES.MY_ARTICLE_STACK} screen={ROUTE_NAMES.CREATE_NEW_ARTICLE} />
  ),
  // Being a component, Points reads the user from the store only in the row that shows it.
  [ROUTE_NAMES.MY_REWARD_STACK]: () => <Points />,
};

export const DrawerItem = ({ entry }: { entry: Entry }) => {
  const unread = useAppSelector(NotificaionSelector.getTotalUnreadMessage);
  const { addMessageBadge } = useAction(actions);
  const isMessages = entry === ROUTE_NAMES.MESSAGES_STACK;
  // Undefined for most entries, whose rows then end with the title. The capital letter is needed
  // for JSX to take it as a component.
  const Suffix = SUFFIXES[entry];
  const title = I18n.t(TITLES[entry]);

  const open = () => {
    // The badge action takes a change and not a new total: with 3 unread it is given -3, just as
    // receiveMessage gives it 1 for a new message.
    if (isMessages) addMessageBadge(-unread);
    AppNavigator.closeDrawer();
    AppNavigator.jumpToMenu(entry);
  };
  return (
    <View style={styles.row}>
      <Pressable aria-label={title} onPress={open} style={styles.label}>
        <BadgeView badgeCount={isMessages ? unread : 0}>
          <Text style={styles.title}>{title}</Text>
        </BadgeView>
      </Pressable>
      {Suffix ? <Suffix /> : null}
    </View>
  );
};

/**
 * The two unions are independent, so the types would accept the recipe menu with the article
 * screen. SUFFIXES is where the pairs are kept right.
 */
interface CreateProps {
  title: TextKey;
  menu: typeof ROUTE_NAMES.MY_RECIPE_STACK | typeof ROUTE_NAMES.MY_ARTICLE_STACK;
  screen: typeof ROUTE_NAMES.CREATE_NEW_RECIPE | typeof ROUTE_NAMES.CREATE_NEW_ARTICLE;
}

const Create = ({ title, menu, screen }: CreateProps) => (
  <TouchableText
    text={I18n.t(title)}
    style={styles.suffix}
    onTapped={() => {
      AppNavigator.closeDrawer();
      // The order matters: the menu comes first, so that navigate starts from there and not from
      // the page that lay behind the drawer.
      AppNavigator.jumpToMenu(menu);
      AppNavigator.navigate(screen);
    }}
  />
);

const Points = () => {
  const user = useAppSelector(AuthSelector.getUserInfo);
  // A missing user, loyalty record or balance reads "0 points".
  return <Text style={[styles.suffix, styles.points]}>{`${user?.userInfo?.user_loyalty?.PointsBAL ?? 0} points`}</Text>;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 12 },
  label: { flexGrow: 1, minHeight: 48, alignItems: 'flex-start', justifyContent: 'center' },
  // Room for the badge.
  title: { paddingRight: 8, fontSize: 16, color: Colors.grey4 },
  suffix: { fontSize: 13 },
  points: { color: Colors.primary },
});
