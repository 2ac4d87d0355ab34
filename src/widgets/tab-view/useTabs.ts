import { useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';

/**
 * Tabs that share one scroll view. Each keeps how far it was read below the tab bar, and opens there
 * again.
 */
export function useTabs(
  keys: string[],
  initialKey: string | undefined,
  onTabChange?: (key: string) => void,
) {
  const [activeKey, setActiveKey] = useState(initialKey);
  const [openedKeys, setOpenedKeys] = useState(initialKey === undefined ? [] : [initialKey]);
  const scrollView = useAnimatedRef<ScrollView>();
  const scrollY = useScrollOffset(scrollView);
  const headerHeight = useRef(0);
  const readOffsets = useRef(new Map<string | undefined, number>());
  const target = useRef<{ y: number }>(undefined);

  const scrollTo = (y: number, animated: boolean) => scrollView.current?.scrollTo({ y, animated });

  function scrollToTarget() {
    if (target.current) scrollTo(target.current.y, false);
  }

  /** Whoever scrolls right after a switch is not pulled back. */
  function leaveTarget() {
    target.current = undefined;
  }

  // Before the new body is seen at the old one's position.
  useLayoutEffect(scrollToTarget, [activeKey]);

  function switchTab(key: string) {
    if (key === activeKey) return;
    // On its way to a place, the view counts as being there.
    const scroll = target.current?.y ?? scrollY.value;
    const header = headerHeight.current;
    readOffsets.current.set(activeKey, Math.max(0, scroll - header));
    const next = { y: Math.min(scroll, header) + (readOffsets.current.get(key) ?? 0) };

    setActiveKey(key);
    setOpenedKeys([...new Set([...openedKeys, key])]);
    onTabChange?.(key);

    target.current = next;
    // A body that is still being laid out may be too short for the first attempts.
    setTimeout(() => target.current === next && scrollToTarget(), 80);
    setTimeout(() => {
      if (target.current !== next) return;
      scrollToTarget();
      target.current = undefined;
    }, 200);
  }

  const [firstKey] = keys;
  const isGone = activeKey !== undefined && !keys.includes(activeKey);
  // The reader of a tab that is taken away is led to the first, before the place of its body is seen.
  useLayoutEffect(() => {
    if (isGone && firstKey !== undefined) switchTab(firstKey);
  }, [isGone, firstKey]);

  return {
    activeKey,
    openedKeys,
    scrollView,
    scrollY,
    noteHeaderHeight(height: number) {
      headerHeight.current = height;
    },
    scrollTo,
    scrollToTarget,
    leaveTarget,
    switchTab,
  };
}
