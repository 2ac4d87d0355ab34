/*
 * Draws the banners as pages of a carousel that is swiped sideways. useCarousel supplies the
 * shared progress, the gesture and the hold callback; each page gets the progress and the callback
 * with its place, and a press opens its banner unless a swipe is under way.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { Banner } from '#/catalogue/homeApi';
import { pagesOf } from '../slider/carousel';
import { HomeSlideItem } from '../slider/HomeSlideItem';
import { useCarousel } from '../slider/useCarousel';
import { useOpenBanner } from '../slider/useOpenBanner';

/** How far the neighbours are pulled in, by the width of the window. */
function sliderOffset(width: number): number {
  // A width of 379 gives 42, 380 to 409 give 50, and 410 upwards gives 65.
  if (width < 380) return 42;
  return width < 410 ? 50 : 65;
}

/** Whole banners that go round by themselves. */
export function Slider({ banners }: { banners: readonly Banner[] }) {
  const { width } = useWindowDimensions();
  const { progress, swipe, isSwiping, hold } = useCarousel(banners.length, width, false);
  const pages = pagesOf(banners);
  const openBanner = useOpenBanner({ screen: 'Slider Component', Msg: 'Parse Click Url Error' });
  const look = {
    frontScale: 0.9,
    neighbourScale: 0.9,
    offset: sliderOffset(width),
    resizeMode: 'contain',
  } as const;

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.pages}>
        {pages.map((banner, page) => (
          <HomeSlideItem
            key={page}
            banner={banner}
            page={page}
            pageCount={pages.length}
            progress={progress}
            look={look}
            onReach={hold}
            onPress={(pressed) => {
              // Without this check, a press reported during a swipe would open the banner under
              // the finger.
              if (!isSwiping()) openBanner(pressed);
            }}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1, overflow: 'hidden' } });
