/*
 * Centres a search picture in the space its parent leaves, with a line of text only when
 * hasDescription is set. By default the picture stands alone.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { normalize } from '@/foundation/helpers/DeviceHelper';
import { I18n } from '@/foundation/texts/I18n';
import { SearchEmpty } from '@/foundation/theme/icons/SearchEmpty';

import { Text } from '../basics/Text';

/** A search that found nothing. */
export const EmptyRecipes = memo(function EmptyRecipes({ hasDescription = false }: { hasDescription?: boolean }) {
  return (
    <View style={styles.page}>
      <SearchEmpty />
      {hasDescription && <Text style={styles.text}>{I18n.t('No_Matching_Search_Results')}</Text>}
    </View>
  );
});

/**
 * The normalized margin is worked out once, when the module loads, and not again on later renders.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  text: { width: '80%', marginTop: normalize(40), fontSize: 16, textAlign: 'center' },
});
