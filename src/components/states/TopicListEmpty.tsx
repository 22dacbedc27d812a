/*
 * Shows a picture and a centred text in place of an empty event list. The text joins two
 * translations with a space into one string, so they wrap as a single paragraph. It takes no
 * props, so memo spares it a render whenever its parent draws again.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';

import { Text } from '../basics/Text';

/** No events; there is still something to do. */
export const TopicListEmpty = memo(function TopicListEmpty() {
  return (
    <View style={styles.page}>
      <Image source={Images.img_empty_comment_recipe} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>
        {`${I18n.t('There_are_currently_no_events__please_look_forward_to_it_')} ${I18n.t('Leave_a_Post_Discussion_to_earn_more_points')}`}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: 20, backgroundColor: Colors.white },
  picture: { width: 130, height: 132 },
  text: { marginTop: 16, fontSize: 14, textAlign: 'center' },
});
