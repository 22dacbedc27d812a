/*
 * Fetches the questions through the shared page hook and lists them as cards that open one by one.
 * Placeholders stand in until there is an answer.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppHeaderTitle, PlaceHolderList } from '@/components';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { staticPageRequests } from '@/services/staticPageRequests';

import { FAQItem } from './FAQItem';
import { useStaticPage } from './useStaticPage';

/** Questions that people often ask, the newest first. */
export const FAQ = () => {
  // An empty array is truthy, so an answer without questions shows an empty list and not the
  // placeholders.
  const questions = useStaticPage(staticPageRequests.getFAQPageRequest);
  // Added to the padding, so that the last card can be scrolled clear of the bottom inset.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <AppHeaderTitle title={I18n.t('FAQ')} />
      {questions ? (
        <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 15 }]}>
          {questions.toReversed().map((question, index) => (
            <FAQItem key={index} {...question} />
          ))}
        </ScrollView>
      ) : (
        <PlaceHolderList />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  list: { gap: 12, padding: 15 },
});
