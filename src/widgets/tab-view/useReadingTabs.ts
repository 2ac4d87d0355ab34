import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

/** Its type lacks the view that moves inside it. */
type Scroller = ScrollView & { getInnerViewRef(): View | null };

interface ReadingTabsOptions {
  /** How far below the top edge a section stands once its tab was pressed. */
  room: number;
  /** What counts as read: the last section that has come up there, or the first that hasn't gone by. */
  reads: 'last reached' | 'first ahead';
  /** Of the way to a section. */
  animated?: boolean;
}

/** So near, a section counts as reached. */
const LOOK_AHEAD = 24;
/** So near the page's end its last section is read, which may be too short to come up. */
const NEAR_END = 30;
/** Screens round the places that they scroll to. */
const ROUNDING = 1;

/** Tabs over one scrolling page: a press leads to a section, and the active tab follows the reading. */
export function useReadingTabs<Key>(
  keys: readonly Key[],
  { room, reads, animated = true }: ReadingTabsOptions,
) {
  const [activeKey, setActiveKey] = useState(keys[0]);
  const scrollView = useRef<Scroller>(null);
  const sections = useRef(new Map<Key, View | null>());
  const tops = useRef(new Map<Key, number>());
  /** What is in view of the page. */
  const view = useRef({ top: 0, bottom: 0 });
  const pageHeight = useRef(Number.POSITIVE_INFINITY);
  /** The pressed tab, and how near the page has come to its section. */
  const press = useRef<{ key: Key; distance: number }>(undefined);

  /** How far the page is scrolled where a tab leads. */
  const placeOf = (key: Key) => (tops.current.get(key) ?? Number.NaN) - room;

  function findRead() {
    const { top, bottom } = view.current;
    if (bottom >= pageHeight.current - NEAR_END) return keys.at(-1);
    return reads === 'last reached'
      ? (keys.findLast((key) => placeOf(key) <= top + LOOK_AHEAD) ?? keys[0])
      : (keys.find((key) => placeOf(key) >= top - ROUNDING) ?? keys.at(-1));
  }

  function leadTo(key: Key) {
    press.current = { key, distance: Number.POSITIVE_INFINITY };
    scrollView.current?.scrollTo({ y: placeOf(key), animated });
  }

  function noteTop(key: Key, top: number) {
    const hasMoved = top !== tops.current.get(key);
    tops.current.set(key, top);
    // What came late above it has pushed it away.
    if (hasMoved && key === press.current?.key) leadTo(key);
    if (!press.current && key === keys.at(-1)) setActiveKey(findRead());
  }

  /** A finger on the page takes the lead from the pressed tab. */
  const endPress = () => {
    press.current = undefined;
  };

  return {
    activeKey,
    openSection(key: Key) {
      setActiveKey(key);
      if (tops.current.has(key)) leadTo(key);
    },
    sectionRef: (key: Key) => (view: View | null) => {
      sections.current.set(key, view);
    },
    /** For the scroll view that holds the sections. */
    scroll: {
      ref: scrollView,
      scrollEventThrottle: 16,
      onTouchStart: endPress,
      // A mouse doesn't touch.
      onPointerDown: endPress,
      onContentSizeChange(_: number, height: number) {
        const content = scrollView.current?.getInnerViewRef();
        // In browsers a covered page has no size.
        if (!content || height === 0) return;
        pageHeight.current = height;
        for (const key of keys) {
          const section = sections.current.get(key);
          section?.measureLayout(content, (_, top) => noteTop(key, top));
        }
      },
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        const top = contentOffset.y;
        view.current = { top, bottom: top + layoutMeasurement.height };
        pageHeight.current = contentSize.height;
        if (press.current) {
          // The pressed tab stays active on the way there, also where the page ends before.
          const distance = Math.abs(top - placeOf(press.current.key));
          if (distance <= press.current.distance) {
            press.current.distance = distance;
            return;
          }
          endPress();
        }
        setActiveKey(findRead());
      },
    },
  };
}
