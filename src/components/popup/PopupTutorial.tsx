/*
 * Draws a tutorial as a card with a heading, a carousel, a scrolling description and page marks.
 * `slidesOf` turns the record's pictures and videos into one list, and `Medium` draws a slide of
 * either kind. The carousel and `Pagination` get the same list and the same `animValue`, which
 * ties the marks to the slides.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { DeviceHelper, normalize } from '@/foundation/helpers/DeviceHelper';
import { getMediaFile } from '@/foundation/helpers/media';
import type { PopupContentRecord } from '@/foundation/records/popups';
import { Fonts } from '@/foundation/theme/Fonts';

import { MediaPlaceHolder } from '../basics/MediaPlaceHolder';
import { NetWorkImage } from '../basics/NetWorkImage';
import { Text } from '../basics/Text';
import { Carousel } from '../lists/Carousel';
import { Pagination } from '../lists/Pagination';
import { ProductVideo } from '../video/ProductVideo';
import { PopupClose } from './PopupClose';

interface Props {
  data: PopupContentRecord;
  onClose: () => void;
}

interface Slide {
  /**
   * A medium without an address has '' here, and `PopupTutorial` leaves it out.
   */
  address: string;
  isVideo?: true;
}

/** On a wide screen its height counts, or the way out would lie outside. */
const WIDTH = Math.min(DeviceHelper.wp(80), DeviceHelper.hp(60));
/**
 * Shared by the slides and the frame that clips them, so the two can't drift apart. A width of 300
 * gives a height of 200.
 */
const SIZE = { width: WIDTH, height: WIDTH / 1.5 };

/**
 * Pictures come first, then videos, each in the order of the record. For a video the embedded
 * address wins over the file; `||` instead of `??` lets an empty address fall through to the file
 * as well.
 */
const slidesOf = ({ field_pm_t_image, field_pm_t_video }: PopupContentRecord): Slide[] => [
  ...(field_pm_t_image ?? []).map((image) => ({ address: getMediaFile(image) ?? '' })),
  ...(field_pm_t_video ?? []).map(({ field_media_oembed_video, field_media_video_file }) => ({
    address: field_media_oembed_video || getMediaFile(field_media_video_file) || '',
    isVideo: true as const,
  })),
];

const Medium = ({ address, isVideo }: Slide) =>
  isVideo ? (
    <ProductVideo url={address} {...SIZE} loadingVideoComponent={() => <MediaPlaceHolder isSquare />} />
  ) : (
    <NetWorkImage
      source={{ uri: address }}
      contentFit="cover"
      loadingImageComponent={() => <MediaPlaceHolder isSquare />}
      style={SIZE}
    />
  );

/** Explains a screen with pictures, videos and a few words. */
export const PopupTutorial = ({ data, onClose }: Props) => {
  const animValue = useSharedValue(0);
  // Filtered before anything is counted, so that no blank slide gets a page mark. If nothing is
  // left, a placeholder fills the carousel's frame.
  const slides = slidesOf(data).filter(({ address }) => address);
  return (
    <View style={styles.box}>
      <PopupClose onPress={onClose} />
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {data.name}
      </Text>
      <View style={styles.carousel}>
        {slides.length > 0 ? (
          <Carousel data={slides} renderSlide={Medium} {...SIZE} animValue={animValue} isPatient />
        ) : (
          <MediaPlaceHolder />
        )}
      </View>
      <ScrollView style={styles.description}>
        <Text style={styles.text}>{data.field_pm_t_description}</Text>
      </ScrollView>
      <Pagination data={slides} animValue={animValue} />
    </View>
  );
};

/**
 * The box is 32 wider than `WIDTH` to make up for its padding of 16 on either side, so the slides
 * fit exactly.
 */
const styles = StyleSheet.create({
  box: { width: WIDTH + 32, alignItems: 'center', gap: 12, padding: 16 },
  title: {
    width: WIDTH * 0.75,
    lineHeight: normalize(26),
    textAlign: 'center',
    fontFamily: Fonts.Urbanist_SemiBold,
    fontSize: normalize(18),
  },
  carousel: { ...SIZE, borderRadius: 17, overflow: 'hidden' },
  description: { width: WIDTH, height: 90 },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
});
