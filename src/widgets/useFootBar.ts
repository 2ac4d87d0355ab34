import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { liftSnacks } from 'design-system/foundation';
import { use, useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * For the bar at the foot of a page: while that is in view, snacks stand clear of the bar, and of what
 * floats up to some height above it.
 */
export function useFootBar(floatingHeight = 0) {
  const [height, setHeight] = useState(0);
  const tabsHeight = use(BottomTabBarHeightContext) ?? 0;
  const lift = height + floatingHeight + tabsHeight;
  useFocusEffect(useCallback(() => liftSnacks(lift), [lift]));
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
}
