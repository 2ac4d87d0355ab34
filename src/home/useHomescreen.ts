import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { homeApi } from '#/catalogue/homeApi';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAwaited } from '#/core/requests/useAwaited';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { storage } from '#/core/storage';
import { orderSections } from './homeSections';

export function useHomescreen() {
  const { isLoggedIn, userId } = useAuth();
  const { data: banners } = useRequestImmutable(homeApi.getBanners());
  const [orderedSections, request] = useAwaited(
    homeApi.getUserOverview(userId ?? 'guest'),
    ({ data }) => orderSections(data?.slider_order),
    { refreshWhenHidden: true, revalidateOnReconnect: false, keepPreviousData: true },
  );

  return {
    banners: (banners?.status && banners.data) || [],
    /** Which the platform offers the user. */
    orderedSections,
    request,
    ...useLatestCourse(isLoggedIn, userId),
    ...useSliderPause(),
  };
}

/** The course whose lesson the user played last. */
function useLatestCourse(isLoggedIn: boolean, userId: number | null) {
  const [lastViewedId, setLastViewedId] = useState(storage.getLastViewedProductId);
  const readLastViewedId = () => setLastViewedId(storage.getLastViewedProductId());
  useFocusEffect(() => {
    readLastViewedId();
    return readLastViewedId;
  });
  useEffect(readLastViewedId, [userId]);

  const id = isLoggedIn && lastViewedId;
  const { data, error, isLoading } = useRequestImmutable(id ? courseApi.product(id) : null, {
    // The course's page fetched it before the lesson was watched.
    revalidateIfStale: true,
  });
  return {
    isLastViewedProductIdAvailable: Boolean(id),
    // Once it has failed nobody waits for the next try.
    myLatestCourseLoading: isLoading && !error,
    myLatestCourseProduct: data?.product ?? null,
    myLatestCourseWatchPercent: data?.user?.watch_times?.total ?? 0,
  };
}

/** The banners rest once they have scrolled away. Only that moment draws the screen again. */
function useSliderPause() {
  const sliderHeight = useRef(0);
  const [sliderPaused, setSliderPaused] = useState(false);
  return {
    sliderPaused,
    onSliderLayout({ nativeEvent }: LayoutChangeEvent) {
      sliderHeight.current = nativeEvent.layout.height;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      setSliderPaused(nativeEvent.contentOffset.y > sliderHeight.current);
    },
  };
}
