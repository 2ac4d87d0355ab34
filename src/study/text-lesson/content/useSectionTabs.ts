import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** How far the end may be away when the last section counts as being read. */
const NEAR_END = 30;
/** Below the tabs, where the eye is. */
const READING_LINE = 24;
/** A scroll that a tab started takes no longer. */
const JUMP_TIME = 1000;

/** Tabs over one scrolling page: a press leads to a section, and scrolling moves the active tab. */
export function useSectionTabs(count: number) {
  const [activeIndex, setActiveIndex] = useState(0);
  const ref = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);
  const barHeight = useRef(0);
  /** Runs while the page moves to the section of a pressed tab, which stays the active one. */
  const jump = useRef<ReturnType<typeof setTimeout>>(undefined);

  const endJump = () => {
    clearTimeout(jump.current);
    jump.current = undefined;
  };
  useEffect(() => endJump, []);

  return {
    ref,
    activeIndex,
    setBarHeight(height: number) {
      barHeight.current = height;
    },
    setSectionTop(index: number, top: number) {
      tops.current[index] = top;
    },
    openSection(index: number) {
      setActiveIndex(index);
      const top = tops.current[index];
      if (top === undefined) return;
      endJump();
      jump.current = setTimeout(endJump, JUMP_TIME);
      ref.current?.scrollTo({ y: Math.max(0, top - barHeight.current), animated: true });
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (jump.current || tops.current.length === 0) return;
      const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
      const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR_END;
      const line = contentOffset.y + barHeight.current + READING_LINE;
      const read = tops.current.findLastIndex((top) => top <= line);
      setActiveIndex(isAtEnd ? count - 1 : Math.max(0, read));
    },
    onMomentumScrollEnd: endJump,
  };
}
