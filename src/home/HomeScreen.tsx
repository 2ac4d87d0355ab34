/*
 * Puts Home together from its header, the list of sections and the subscription bar. useHomescreen
 * supplies the data, and the slider, the latest course and the categories go into the list as its
 * header, so they scroll along with the sections. Until orderedSections is there, the state of the
 * request stands in the list's place, without a loader.
 */
import { View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { ErrorBoundary } from '#/widgets/ErrorBoundary';
import { HomeCategories } from './categories/HomeCategories';
import { HomeSectionList } from './HomeSectionList';
import { HomeHeader } from './header/HomeHeader';
import { MyLatestCourse } from './latest-course/MyLatestCourse';
import { HomeSlider } from './slider/HomeSlider';
import { SubscriptionHomeStickyBar } from './subscription/SubscriptionHomeStickyBar';
import { useHomescreen } from './useHomescreen';

export function HomeScreen() {
  // Data runs both ways here: the hook receives the slider's layout and the list's scrolling, and
  // gives back sliderPaused among its values.
  const home = useHomescreen();
  const navigation = useAppNavigation();

  // Each part of the list's header has its own error boundary, so one that fails leaves the others
  // standing. The subscription bar is outside the condition and shows while the sections are still
  // awaited.
  return (
    <>
      <HomeHeader />
      {home.orderedSections ? (
        <HomeSectionList
          header={
            <>
              <View onLayout={home.onSliderLayout}>
                <ErrorBoundary name="Home, slider">
                  <HomeSlider banners={home.banners} paused={home.sliderPaused} />
                </ErrorBoundary>
              </View>
              {home.isLastViewedProductIdAvailable && (
                <ErrorBoundary name="Home, latestCourse">
                  <MyLatestCourse
                    loading={home.myLatestCourseLoading}
                    product={home.myLatestCourseProduct}
                    watchPercent={home.myLatestCourseWatchPercent}
                  />
                </ErrorBoundary>
              )}
              <ErrorBoundary name="Home, categories">
                <HomeCategories />
              </ErrorBoundary>
            </>
          }
          sections={home.orderedSections}
          onScroll={home.onScroll}
        />
      ) : (
        <AwaitedContent {...home.request} loader={null} />
      )}
      <SubscriptionHomeStickyBar onPress={() => navigation.navigate('Subscription')} />
    </>
  );
}
