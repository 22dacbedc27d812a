/*
 * Stacks the texts of a card: the title for both kinds, and for anything but an article also the
 * stars with the number of votes, the date and the member's name. It only reads the item and takes
 * no taps, so the card around it decides what a tap does.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { formatDateRecipe } from '@/foundation/helpers/DateTimeHelper';
import { getNameUser } from '@/foundation/helpers/people';
import type { ResourceType } from '@/foundation/records/content';
import type { RecipeItem } from '@/foundation/records/recipes';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Stars } from '../basics/Stars';
import { Text } from '../basics/Text';

interface Props {
  /**
   * Only the fields read here are asked for, so an owner can pass less than a whole recipe.
   */
  item: Pick<RecipeItem, 'title' | 'field_five_start_rating' | 'created_timestamp' | 'uid'>;
  /** An article is known by its title alone. */
  type: ResourceType;
  titleStyle?: StyleProp<TextStyle>;
}

/** What a card says of a recipe or article, in white. */
export const ResourceInfo = ({ item, type, titleStyle }: Props) => {
  // Rating and uid may be missing. Without a rating the row shows zero stars and "(0)" rather than
  // vanishing, whereas a missing or zero timestamp leaves the date out. Without a uid, getNameUser
  // is called with undefined.
  const { title, field_five_start_rating: rating, created_timestamp, uid } = item;
  return (
    <View style={styles.info}>
      <Text numberOfLines={5} style={[styles.title, titleStyle]}>
        {title}
      </Text>
      {type === 'article' ? null : (
        <>
          <View style={styles.rating}>
            <Stars value={Number(rating?.vote_average ?? 0)} />
            <Text style={styles.text}>{`(${rating?.vote_count ?? 0})`}</Text>
          </View>
          {created_timestamp ? <Text style={styles.text}>{formatDateRecipe(created_timestamp)}</Text> : null}
          <Text numberOfLines={1} style={styles.text}>
            {'By '}
            <Text style={styles.owner}>{getNameUser(uid?.user_idp_data)}</Text>
          </Text>
        </>
      )}
    </View>
  );
};

/**
 * The texts bring no background, so the parent has to put something dark behind them, as
 * ResourceCard does with its shade. flex: 1 lets the column take the width that the parent's
 * padding leaves.
 */
const styles = StyleSheet.create({
  info: { flex: 1, gap: 3 },
  title: { fontFamily: Fonts.Urbanist_Bold, fontSize: 16, lineHeight: 20, color: Colors.white },
  text: { fontSize: 13, color: Colors.white },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  owner: { fontSize: 13, color: Colors.green1 },
});
