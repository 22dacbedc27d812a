/*
 * Stacks three layers in a box of fixed height: the carousel of banners, the tab's header over it
 * and the dots near the bottom. `animValue` is created here and shared, so that the dots can
 * follow what `Carousel` writes into it. While data is missing, a placeholder may stand in for all
 * three during the first second; after that the header appears over an empty carousel and doesn't
 * wait for the data.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { getMediaFile } from '@/foundation/helpers/media';
import type { MediaRecord } from '@/foundation/records/media';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { AppNavigator } from '@/navigation/AppNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';

import { NetWorkImage } from '../basics/NetWorkImage';
import { shade } from '../basics/shade';
import { Text } from '../basics/Text';
import { HeaderScreenMainTab } from '../headers/HeaderScreenMainTab';
import { PlaceHolderList } from '../states/PlaceHolderList';
import { Carousel } from './Carousel';
import { Pagination } from './Pagination';

interface FeaturedSlide {
  field_ci_image_mobile?: MediaRecord;
  field_image_mobile?: MediaRecord;
  field_image?: MediaRecord;
  title?: string;
  desc?: string;
}

interface Props<Slide> {
  data?: readonly Slide[];
  onTappedItem: (slide: Slide) => void;
  /** Stands above the title of every slide. */
  headerTitle?: string;
  /** Shows a placeholder for the first second. */
  needSkeleton?: boolean;
  /**
   * Leaves out the whole header, and with it the way to `goToSearch`.
   */
  hiddenUserInfo?: boolean;
  showWelcomeUserText?: boolean;
  /**
   * Sets the height of the placeholder and the carousel alike, so the page below doesn't jump when
   * one replaces the other.
   */
  heightContainer?: number;
  goToSearch?: () => void;
}

const SKELETON = 1000;

/**
 * The default for `goToSearch`; a page about something other than articles has to pass its own.
 */
const searchArticles = () =>
  AppNavigator.navigate(ROUTE_NAMES.RECIPES_STACK, {
    screen: ROUTE_NAMES.RECIPES_SEARCH,
    params: { isArticles: true },
  });

/** The banners at the top of a page, under the header of its tab. */
export const FeaturedCarousel = <Slide extends FeaturedSlide>({
  data,
  onTappedItem,
  headerTitle,
  needSkeleton = false,
  hiddenUserInfo = false,
  showWelcomeUserText,
  heightContainer = 250,
  goToSearch = searchArticles,
}: Props<Slide>) => {
  // Follows the window, so slides keep the full width after a rotation or a resize.
  const { width } = useWindowDimensions();
  const animValue = useSharedValue(0);
  // Takes `needSkeleton` only at mount; a later change of the prop does nothing.
  const [hasSkeleton, setHasSkeleton] = useState(needSkeleton);
  useEffect(() => {
    // The second counts from mount, whether or not data has come, and leaving the page earlier
    // cancels it.
    const timer = setTimeout(() => setHasSkeleton(false), SKELETON);
    return () => clearTimeout(timer);
  }, []);

  // Data that comes within the second replaces the placeholder at once, and an empty array counts
  // as data too.
  if (!data && hasSkeleton) {
    return (
      <View style={{ height: heightContainer }}>
        <PlaceHolderList />
      </View>
    );
  }
  return (
    <View style={{ height: heightContainer }}>
      <Carousel
        data={data ?? []}
        width={width}
        height={heightContainer}
        animValue={animValue}
        onTappedSlide={onTappedItem}
        renderSlide={(slide) => <Banner slide={slide} headerTitle={headerTitle} />}
      />
      {hiddenUserInfo ? null : (
        <HeaderScreenMainTab onTappedSearch={goToSearch} showWelcomeUserText={showWelcomeUserText} />
      )}
      <View style={styles.dots}>
        <Pagination data={data} animValue={animValue} />
      </View>
    </View>
  );
};

const Banner = ({ slide, headerTitle }: { slide: FeaturedSlide; headerTitle?: string }) => {
  const { title, desc } = slide;
  // The first field that isn't null or undefined wins, with the plain image as the last resort.
  const picture = slide.field_ci_image_mobile ?? slide.field_image_mobile ?? slide.field_image;
  return (
    <>
      <NetWorkImage source={{ uri: getMediaFile(picture) }} contentFit="cover" style={StyleSheet.absoluteFill} />
      {headerTitle || title || desc ? (
        <View style={styles.texts}>
          {headerTitle ? <Text style={[styles.title, styles.header]}>{headerTitle}</Text> : null}
          {title ? <Text style={styles.title}>{title}</Text> : null}
          {desc ? <Text style={styles.description}>{desc}</Text> : null}
        </View>
      ) : null}
    </>
  );
};

/**
 * The texts end 36 above the bottom edge, which leaves room for the dots at 10. The shade belongs
 * to the text block, so a banner without words gets none.
 */
const styles = StyleSheet.create({
  dots: { position: 'absolute', left: 0, right: 0, bottom: 10 },
  texts: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 250,
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 36,
    ...shade(0.6),
  },
  title: { fontFamily: Fonts.Urbanist_Bold, fontSize: 24, color: Colors.white },
  header: { color: Colors.green1 },
  description: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17, color: Colors.white },
});
