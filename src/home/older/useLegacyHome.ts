/*
 * Gathers the data and actions of a home screen in one object: banners, course lists, the free
 * courses behind three chips, and ways to other screens. useCards fetches a list for the current
 * user, listOf turns it into contents with a loading flag, and see-all actions stand beside the
 * lists they belong to. While the screen has focus, the hook also makes leaving by the hardware
 * back button take two presses.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import { homeApi } from '#/catalogue/homeApi';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import type { ProductCard } from '#/core/records/ProductCard';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { t } from '#/texts/t';
import { useLatestCourse } from '../latest-course/useLatestCourse';
import { interleave } from './freeCourses';

/**
 * In milliseconds, like performance.now().
 */
const EXIT_WINDOW = 3000;

/**
 * The ids double as positions in the array that free is picked from, so both must keep the same
 * order.
 */
const FREE_CHIPS = [
  { id: 0, title: t('common.all') },
  { id: 1, title: t('course.newest') },
  { id: 2, title: t('course.popular') },
];

const isNoPackage = ({ type }: ProductCard) => type !== 'package';

/** Nothing until the list has come. */
function useCards(key: HomeCardKey, count?: number): ProductCard[] | undefined {
  const { userId } = useAuth();
  const call = homeApi.getCards(key, { count }, userId ?? 'guest');
  // A reply without products counts as an empty list, not as one still to come.
  return useAwaited(call, ({ data }) => data?.products ?? [])[0];
}

export function useLegacyHome() {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { isLoggedIn } = useAuth();
  const [freeChip, setFreeChip] = useState(0);
  const [banners = []] = useAwaited(homeApi.getBanners(), ({ data }) => data, hardlyChanges);

  // Both free lists are requested whichever chip is chosen, as the first chip needs the pair and
  // hooks can't be called conditionally.
  const newestFree = useCards('newProductFree');
  const mostRatedFree = useCards('mostRateProductFree');
  // Chip 0 waits for both lists, the others for one. If only the newest has come, chip 0 is still
  // undefined and so loading, while chip 1 already has its courses.
  const free = [
    newestFree && mostRatedFree && interleave(mostRatedFree, newestFree),
    newestFree,
    mostRatedFree,
  ][freeChip];

  /** A strip's or list's contents, without the bundles. */
  const listOf = (cards: ProductCard[] | undefined) => ({
    data: (cards ?? []).filter(isNoPackage),
    loading: !cards,
  });

  useExitOnSecondPress(isFocused);

  // Hooks are called inside this object, so its entries can't be made conditional. suggested and
  // recent leave raw, with bundles and possibly undefined; listOf goes along for them.
  return {
    /** The banners start anew for another user, and when the screen comes back. */
    sliderKey: `${isLoggedIn} ${isFocused}`,
    banners,
    ...useLatestCourse(),
    newest: {
      ...listOf(useCards('newProductMonetary')),
      onClickSeeAll: useSeeAll({ sortBy: 'newest', costType: 'not_free' }),
    },
    popular: {
      ...listOf(useCards('mostRateProductMonetary')),
      onClickSeeAll: useSeeAll({ sortBy: 'most_sold', costType: 'not_free' }),
    },
    suggested: useCards('userRecommendedProducts', 4),
    recent: useCards('userRecentViewProduct', 4),
    coming: {
      ...listOf(useCards('waitForPublishProduct', 4)?.slice(0, 4)),
      onClickSeeAll: useSeeAll({ publishStatus: 'not_published' }),
    },
    free: {
      ...listOf(free),
      filters: FREE_CHIPS,
      onSelectFilter: setFreeChip,
      onClickSeeAll: useSeeAll({
        sortBy: freeChip === 1 ? 'newest' : 'most_sold',
        publishStatus: 'all',
        costType: 'free',
      }),
    },
    listOf,
    isLoggedIn,
    openSearch: () => navigation.navigate('Explore', { startWithSearch: true, showSearch: true }),
    // Returns a handler instead of navigating at once, so openList('recent') can be passed as an
    // onPress.
    openList: (listType: 'recent' | 'suggested') => () =>
      navigation.navigate('Products', { listType }),
    openSubscription: () => navigation.navigate('Subscription'),
  };
}

/** The first press of the back button only says what a second one does. */
function useExitOnSecondPress(isFocused: boolean) {
  // -Infinity puts the first press outside the window at any time; 0 would make it count as a
  // second one shortly after the clock's start.
  const pressedAt = useRef(-Infinity);
  useEffect(() => {
    if (!isFocused) return;
    const presses = BackHandler.addEventListener('hardwareBackPress', () => {
      // false passes the press on, true uses it up. After a press at 0 ms, one at 2000 ms leaves,
      // while one at 3000 ms shows the message again and restarts the window.
      if (performance.now() - pressedAt.current < EXIT_WINDOW) return false;
      pressedAt.current = performance.now();
      showInfoMessage(t('home.exitMsg'));
      return true;
    });
    return () => presses.remove();
  }, [isFocused]);
}
