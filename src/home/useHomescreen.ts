/*
 * Gathers what the home screen draws: banners, the order of its sections, the latest course and
 * whether the slider should rest. The screen has to pass onSliderLayout and onScroll to its views,
 * as the pause is worked out from both.
 */
import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { homeApi } from '#/catalogue/homeApi';
import { useAuth } from '#/core/auth/useAuth';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { orderSections } from './homeSections';
import { useLatestCourse } from './latest-course/useLatestCourse';

export function useHomescreen() {
  const { userId } = useAuth();
  // Empty until the answer is there, and an empty list keeps the slider unmounted.
  const [banners = []] = useAwaited(homeApi.getBanners(), ({ data }) => data, hardlyChanges);
  const [orderedSections, request] = useAwaited(
    homeApi.getUserOverview(userId ?? 'guest'),
    ({ data }) => orderSections(data?.slider_order),
    { refreshWhenHidden: true, revalidateOnReconnect: false, keepPreviousData: true },
  );

  return {
    banners,
    /** Which the platform offers the user. */
    orderedSections,
    request,
    ...useLatestCourse(),
    ...useSliderPause(),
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
      // With a slider 200 high, offset 200 still turns and 201 pauses. Setting the same boolean
      // again causes no redraw, so this may run on each scroll event.
      setSliderPaused(nativeEvent.contentOffset.y > sliderHeight.current);
    },
  };
}
