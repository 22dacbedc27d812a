/*
 * Shows a bar of two equal halves that only report taps; sorting and filtering are up to the
 * owner. With a filter, Sort stands left and Filter right, with a divider between them and a line
 * below. Without one, an empty half fills the left, so Sort moves to the right and keeps its
 * width.
 */
import { StyleSheet, View } from 'react-native';

import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';

interface Props {
  canFilter?: boolean;
  onTappedSort: () => void;
  onTappedFilter?: () => void;
}

/** The bar above a list of results. */
export const SortFilterView = ({ canFilter = true, onTappedSort, onTappedFilter }: Props) => (
  <View style={[styles.bar, canFilter && styles.underlined]}>
    {canFilter ? null : <View style={styles.half} />}
    <Half title={I18n.t('Sort')} onTapped={onTappedSort} />
    {canFilter ? (
      <>
        <View style={styles.divider} />
        <Half title={I18n.t('Filter')} onTapped={onTappedFilter} />
      </>
    ) : null}
  </View>
);

/**
 * The title arrives translated and is put in capitals here, so the texts themselves can stay in
 * normal case.
 */
const Half = ({ title, onTapped }: { title: string; onTapped?: () => void }) => (
  <Pressable onPress={onTapped} style={styles.half}>
    <Text style={styles.title}>{title.toUpperCase()}</Text>
    <ImageSvgs.ArrowDown />
  </Pressable>
);

/**
 * `half` also styles the empty place holder, so both sides share the width evenly whether or not
 * there is a filter.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.white },
  underlined: { borderBottomWidth: 1, borderBottomColor: Colors.grey5 },
  divider: { width: 1, height: 20, backgroundColor: Colors.grey5 },
  half: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  title: { fontFamily: Fonts.Urbanist_Bold, fontSize: 12, color: Colors.grey3 },
});
