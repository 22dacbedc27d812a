/*
 * Shows the first item of a fetched static page as scrollable HTML under a translated title.
 * Fetching and the error dialog belong to `useStaticPage`; here there is only the choice between
 * the text and placeholders.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppHeaderTitle, PlaceHolderList, RenderHtml } from '@/components';
import { DeviceHelper, normalize } from '@/foundation/helpers/DeviceHelper';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import type { StaticPageItem } from '@/services/staticPageRequests';

import { useStaticPage } from './useStaticPage';

interface Props {
  /** A text key. */
  title: string;
  /**
   * Answers with a list, of which only the first item is shown.
   */
  ask: () => Promise<StaticPageItem[]>;
}

/** One text of the editors. */
export const StaticPage = ({ title, ask }: Props) => {
  // Undefined both before the answer and for an empty list; the placeholders show in either case.
  const page = useStaticPage(ask)?.[0];
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <AppHeaderTitle title={I18n.t(title)} />
      {page ? (
        <ScrollView contentContainerStyle={[styles.text, { paddingBottom: bottom + 15 }]}>
          <RenderHtml source={{ html: page.body }} width={DeviceHelper.dimensions.width - 2 * SIDE} />
        </ScrollView>
      ) : (
        <PlaceHolderList />
      )}
    </View>
  );
};

/**
 * The padding and the HTML width both use this value and have to agree. It must stand above
 * `styles`, which reads it while the module loads; the component reads it only when it renders.
 */
const SIDE = normalize(15);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  text: { paddingHorizontal: SIDE, paddingTop: normalize(20) },
});
