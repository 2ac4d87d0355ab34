/*
 * Shows the home banners as a carousel with a row of dots beneath. Both read one shared progress
 * value from useCarousel: swipes, dots and key focus move it, and the slides and dots place or
 * colour themselves from it without a render here. Only the first slide is mounted at the start; a
 * timer or the first touch brings in the others.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { startTransition, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { Banner } from '#/catalogue/homeApi';
import { pagesOf } from './carousel';
import { HomeSlideItem } from './HomeSlideItem';
import { SlideDot } from './SlideDot';
import { useCarousel } from './useCarousel';
import { useOpenBanner } from './useOpenBanner';

interface HomeSliderProps {
  banners: readonly Banner[];
  paused?: boolean;
}

/** The other banners join the first once Home stands, and before they turn or are touched. */
const JOIN_AFTER = 1500;

/** Starts at the first banner whenever there are some again. */
export const HomeSlider = (props: HomeSliderProps) =>
  props.banners.length > 0 && <Carousel {...props} />;

function Carousel({ banners, paused = false }: HomeSliderProps) {
  const { width, height } = useWindowDimensions();
  // Counts the banners, not the doubled pages. With two banners, progress 3 puts page 3 in front
  // and lights dot 1, as 3 and 1 are the same place in a round of two.
  const { progress, swipe, isSwiping, turnTo, hold } = useCarousel(banners.length, width, paused);
  const openBanner = useOpenBanner();
  const styles = useStyledTheme(createHomeSliderStyles);
  const [isComplete, setIsComplete] = useState(false);

  const complete = () => setIsComplete(true);
  // The timer's update is a transition, so drawing the added slides can give way to urgent work. A
  // touch completes the set directly, and a second call changes nothing.
  useEffect(() => {
    const timer = setTimeout(() => startTransition(complete), JOIN_AFTER);
    return () => clearTimeout(timer);
  }, []);

  // Two banners A and B become A, B, A, B, so page 0 has B on both sides, as pages 1 and 3.
  const pages = pagesOf(banners);
  return (
    <View onTouchStart={complete} style={styles.block}>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View style={[styles.pages, { height: height / 4 }]}>
          {(isComplete ? pages : pages.slice(0, 1)).map((banner, page) => (
            <HomeSlideItem
              key={page}
              banner={banner}
              page={page}
              pageCount={pages.length}
              progress={progress}
              onReach={hold}
              onPress={(pressed) => {
                // Asked at the moment of the press: the flag lives in a ref, and no render follows
                // its changes.
                if (!isSwiping()) openBanner(pressed);
              }}
            />
          ))}
        </View>
      </GestureDetector>
      <View style={styles.dots}>
        {banners.map((_, page) => (
          <SlideDot
            key={page}
            page={page}
            pageCount={banners.length}
            progress={progress}
            onPress={turnTo}
          />
        ))}
      </View>
    </View>
  );
}

const createHomeSliderStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    block: { paddingBottom: spacing.sds_8 },
    pages: { overflow: 'hidden' },
    dots: {
      flexDirection: 'row-reverse',
      justifyContent: 'center',
      gap: spacing.sds_6,
      paddingTop: spacing.sds_4,
    },
  });
