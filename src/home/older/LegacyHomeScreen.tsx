/*
 * Stacks a search bar, a scrolling list of sections and a subscription bar into one home page.
 * Data and handlers come from useLegacyHome, and the screen only decides what shows and in which
 * order. The newest, popular, free and coming lists are rendered whatever they hold, while the
 * suggested and recent ones need at least one item. Suggestions also need a logged-in user.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { HorizontalProductsList } from '#/catalogue/sections/HorizontalProductsList';
import { useIsSubscriptionOffered } from '#/core/auth/useIsSubscriptionOffered';
import { t } from '#/texts/t';
import { Logo } from '#/widgets/Logo';
import { Input } from '#/widgets/older-kit/Input';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { SubscriptionHomePromo } from '../subscription/SubscriptionHomePromo';
import { SubscriptionHomeStickyBar } from '../subscription/SubscriptionHomeStickyBar';
import { HomeCategoryList } from './HomeCategoryList';
import { MyCoursesItem } from './MyCoursesItem';
import { MyCoursesItemLoader } from './MyCoursesItemLoader';
import { olderCategories } from './olderCategories';
import { Slider } from './Slider';
import { useLegacyHome } from './useLegacyHome';
import { VerticalProductsList } from './VerticalProductsList';

/** An earlier home tab. No navigator shows it. */
export function LegacyHomeScreen() {
  const styles = useStyledTheme(createLegacyHomeStyles);
  const home = useLegacyHome();
  // Adds room at the end of the scrolling content. overBar comes second in the style array, so its
  // bottom padding replaces the one from content.
  const hasBar = useIsSubscriptionOffered();

  // A new sliderKey makes React mount a fresh Slider, which drops the state of the old one. Eight
  // categories plus the tile that HomeCategoryList adds make nine, three full rows. The !! before
  // each length matters: a bare 0 would itself be rendered, and React Native refuses text outside
  // a text element. openList is called while rendering and gives back the handler.
  return (
    <View style={styles.screen}>
      <SearchBar onPress={home.openSearch} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, hasBar && styles.overBar]}
      >
        <View style={styles.slider}>
          <Slider key={home.sliderKey} banners={home.banners} />
        </View>
        {home.myLatestCourseLoading && <MyCoursesItemLoader />}
        {home.myLatestCourseProduct && (
          <MyCoursesItem
            product={home.myLatestCourseProduct}
            watch_percent={home.myLatestCourseWatchPercent}
          />
        )}
        <Strip title={t('home.newCourses')} {...home.newest} />
        <HomeCategoryList data={olderCategories.slice(0, 8)} />
        <Strip title={t('home.popularCourses')} {...home.popular} />
        {home.isLoggedIn && !!home.suggested?.length && (
          <VerticalProductsList
            title={t('home.suggestedCourses')}
            {...home.listOf(home.suggested)}
            onClickSeeAll={home.openList('suggested')}
          />
        )}
        <SubscriptionHomePromo onActivatePress={home.openSubscription} />
        <Strip title={t('home.freeCourses')} {...home.free} />
        <VerticalProductsList title={t('home.comingCourses')} {...home.coming} />
        {!!home.recent?.length && (
          <Strip
            title={t('home.lastViewed')}
            {...home.listOf(home.recent)}
            onClickSeeAll={home.openList('recent')}
          />
        )}
      </ScrollView>
      <SubscriptionHomeStickyBar onPress={home.openSubscription} />
    </View>
  );
}

/**
 * The fixed prop comes after the spread, so no caller can switch it back on.
 */
const Strip = (props: Parameters<typeof HorizontalProductsList>[0]) => (
  <HorizontalProductsList {...props} openProductsInNewScreen={false} />
);

/** Looks like a field, and opens the search. */
function SearchBar({ onPress }: { onPress: () => void }) {
  const styles = useStyledTheme(createLegacyHomeStyles);
  // The input is disabled and serves only as a picture of a field. The Pressable must stay after
  // it, filling the same box, so that it lies on top and takes the press.
  return (
    <View style={styles.search}>
      <Input
        mode="flat"
        disabled
        placeholder={t('home.searchCourse')}
        iconRight="magnifying-glass"
        suffixComponent={<Logo width={48} height={23} />}
      />
      <Pressable
        accessibilityRole="search"
        aria-label={t('home.searchCourse')}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const createLegacyHomeStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    search: { marginHorizontal: spacing.sizeSpacing4, marginVertical: spacing.sizeSpacing2 },
    content: { gap: spacing.sizeSpacing4, paddingBottom: spacing.sizeSpacing4 },
    // As high as the subscription bar, which lies over the end.
    overBar: { paddingBottom: 52 },
    slider: { width: '100%', aspectRatio: 16 / 9 },
  });
