/*
 * Draws a sideways row of tag chips, or nothing when `data` is missing, empty or not an array. A
 * tap hands the tag and the type of the content to `open`, which navigates to the list route with
 * a filter made from both.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { ResourceType } from '@/foundation/records/content';
import type { EntityId } from '@/foundation/records/paging';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';

interface Tag {
  /**
   * Serves as the React key as well as the filter value, so it has to be unique within one list.
   */
  entity_id?: EntityId;
  name?: string;
}

interface Props {
  data?: readonly Tag[];
  type: ResourceType;
}

/**
 * Recipes and articles keep their tags under different request fields; a type without an entry
 * would yield the key `undefined[0]`.
 */
const FIELDS = { recipe: 'field_special_tags', article: 'field_tags' };

/**
 * An article tag with the id 12 gives the request `{ 'field_tags[0]': 12, type: 'article' }`.
 */
const open = ({ entity_id, name }: Tag, type: ResourceType) =>
  AppNavigator.navigate(ROUTE_NAMES.RECIPES_ALL, {
    name,
    isArticles: type === 'article',
    req: { [`${FIELDS[type]}[0]`]: entity_id, type },
  });

/** The tags of a recipe or article; each leads to what else has it. */
export const ContentTagList = ({ data, type }: Props) =>
  Array.isArray(data) && data.length > 0 ? (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <Text style={styles.label}>Tags:</Text>
      {data.map((tag) => (
        <Pressable key={tag.entity_id} onPress={() => open(tag, type)} style={styles.chip}>
          <Text style={styles.name}>{tag.name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  ) : null;

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  label: { fontFamily: Fonts.Urbanist_Bold, fontSize: 15 },
  chip: { paddingVertical: 6, paddingHorizontal: 14, borderRadius: 16, backgroundColor: Colors.blue1 },
  name: { fontSize: 13, color: Colors.primary },
});
