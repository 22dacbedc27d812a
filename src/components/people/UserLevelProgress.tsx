/*
 * Draws a card with a member's level, a progress bar, the points so far, what is missing for the
 * next level and the end of validity. It holds no state: the bar and the texts are worked out from
 * the props on each render.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { I18n } from '@/foundation/texts/I18n';

import { ProgressBar } from '../basics/ProgressBar';
import { Text } from '../basics/Text';

interface Props {
  userLevel: string;
  /** Empty at the top. */
  nextLevel?: string;
  userPoint: number;
  /**
   * The full count at which the next level begins, not what is still missing: with 300 points of
   * 1200 the bar gets 0.25 and the text asks for 900 more.
   */
  levelTotalPoint: number;
  /**
   * Printed as it comes, so the caller has to format it.
   */
  validTo: string;
}

/** How far a member is from the next tier. */
export const UserLevelProgress = ({ userLevel, nextLevel, userPoint, levelTotalPoint, validTo }: Props) => (
  <View style={styles.card}>
    <Text style={styles.level}>{userLevel.toUpperCase()}</Text>
    <ProgressBar progress={userPoint / levelTotalPoint} />
    <View style={styles.points}>
      <Text style={styles.own}>{`${userPoint} Pts`}</Text>
      {nextLevel ? (
        <Text style={styles.next}>{`Earn ${levelTotalPoint - userPoint} point(s) to be ${nextLevel}`}</Text>
      ) : null}
    </View>
    <Text style={styles.valid}>{`${I18n.t('Valid_until')}: ${validTo}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    padding: 16,
    gap: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Colors.blue1,
  },
  level: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 16, color: Colors.primary },
  points: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  own: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 16 },
  next: { flexShrink: 1, fontSize: 10, textAlign: 'right' },
  valid: { fontSize: 13 },
});
