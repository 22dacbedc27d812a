/*
 * Draws one card with a question in a row that can be pressed and, below it, the answer as
 * rendered HTML. Whether it is open is state of the card itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable, RenderHtml, Text } from '@/components';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';
import type { StaticPageItem } from '@/services/staticPageRequests';

/** A question that opens on its answer. */
export const FAQItem = ({ title, body }: StaticPageItem) => {
  // Each card starts closed and knows nothing of the others, so several can be open at once. The
  // answer is mounted only while the card is open, which spares the list from rendering the HTML
  // of closed cards.
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={styles.card}>
      <Pressable aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        {isExpanded ? <ImageSvgs.ArrowDownBlack /> : <ImageSvgs.ArrowRightBlack />}
      </Pressable>
      {isExpanded ? (
        <RenderHtml source={{ html: body }} width={DeviceHelper.dimensions.width - 15} containerStyle={styles.answer} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 8, borderWidth: 1, borderColor: Colors.grey10, backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  title: { flex: 1, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 16, lineHeight: 22 },
  answer: { paddingHorizontal: 15, paddingBottom: 15 },
});
