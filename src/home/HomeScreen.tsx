import { FlashList } from '@shopify/flash-list';
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { HomeCategories } from './categories/HomeCategories';
import { HomeHeader } from './header/HomeHeader';
import { MyLatestCourse } from './latest-course/MyLatestCourse';
import { HomeSlider } from './slider/HomeSlider';
import { SubscriptionHomeStickyBar } from './subscription/SubscriptionHomeStickyBar';
import { useHomescreen } from './useHomescreen';

const DRAWN_AHEAD = 250;
const BOTTOM_PADDING = 76;

export function HomeScreen() {
  const home = useHomescreen();
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const styles = useStyledTheme(createHomeScreenStyles);

  return (
    <View style={styles.wrapper}>
      <HomeHeader />
      {home.orderedSections && (
        <FlashList
          // Another user's sections start anew.
          key={home.authScope}
          data={home.orderedSections}
          keyExtractor={({ key }) => key}
          getItemType={({ key }) => key}
          renderItem={({ item: { Section } }) => <Section />}
          drawDistance={DRAWN_AHEAD}
          ListHeaderComponent={
            <>
              <View onLayout={home.onSliderLayout}>
                <HomeSlider banners={home.banners} paused={home.sliderPaused} />
              </View>
              {home.isLastViewedProductIdAvailable && (
                <MyLatestCourse
                  loading={home.myLatestCourseLoading}
                  product={home.myLatestCourseProduct}
                  watchPercent={home.myLatestCourseWatchPercent}
                />
              )}
              <HomeCategories />
            </>
          }
          onScroll={home.onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: BOTTOM_PADDING + insets.bottom }}
        />
      )}
      <SubscriptionHomeStickyBar onPress={() => navigation.navigate('Subscription')} />
    </View>
  );
}

const createHomeScreenStyles = ({ color }: Theme) =>
  StyleSheet.create({ wrapper: { flex: 1, backgroundColor: color.bg.primary } });
