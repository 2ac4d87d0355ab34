import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** What stays in view over the plans when the page scrolls to them. */
const ROOM_ABOVE = 50;

export function useSubscriptionScreen() {
  const scrollView = useRef<ScrollView>(null);
  const plansOffset = useRef(0);
  return {
    scrollView,
    handlePlansSectionLayout({ nativeEvent }: LayoutChangeEvent) {
      plansOffset.current = nativeEvent.layout.y - ROOM_ABOVE;
    },
    scrollToPlans() {
      scrollView.current?.scrollTo({ y: plansOffset.current, animated: true });
    },
  };
}
