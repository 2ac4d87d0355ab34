import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** How far below the top edge a category already counts as the one that is read. */
const LOOK_AHEAD = 24;
/** Of the scroll that a pressed chip starts. */
const MUTE_TIME = 450;
/** A browser takes longer for a long way: its steps, with shorter breaks than this, are waited for. */
const STEP_TIME = 200;
const LONGEST_WAY = 1200;

interface Place {
  bannerHeight?: number;
  contentTop?: number;
}

/** Where a category's banner reaches the top, once both were laid out. */
const offsetOf = ({ bannerHeight, contentTop }: Place = {}) =>
  bannerHeight === undefined || contentTop === undefined
    ? undefined
    : Math.max(contentTop - bannerHeight, 0);

/** The category that is read, as the page scrolls; and the page scrolled, as one is chosen. */
export function useScrollFollow(ids: readonly number[]) {
  const [activeId, setActiveId] = useState(ids[0]);
  const scrollRef = useRef<ScrollView>(null);
  const places = useRef(new Map<number, Place>());
  const way = useRef({ startedAt: 0, movedAt: 0 });

  const note = (id: number, place: Place) =>
    places.current.set(id, { ...places.current.get(id), ...place });

  return {
    activeId,
    scrollRef,
    handleBannerLayout: (id: number, bannerHeight: number) => note(id, { bannerHeight }),
    handleContentLayout: (id: number, contentTop: number) => note(id, { contentTop }),
    handleSelectCategory(id: number) {
      setActiveId(id);
      const y = offsetOf(places.current.get(id));
      if (y === undefined) return;
      way.current = { startedAt: Date.now(), movedAt: 0 };
      scrollRef.current?.scrollTo({ y, animated: true });
    },
    handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const now = Date.now();
      const { startedAt, movedAt } = way.current;
      const isStillMoving = now - movedAt < STEP_TIME && now - startedAt < LONGEST_WAY;
      if (now - startedAt < MUTE_TIME || isStillMoving) {
        way.current.movedAt = now;
        return;
      }
      const edge = nativeEvent.contentOffset.y + LOOK_AHEAD;
      const read = ids.findLast((id) => (offsetOf(places.current.get(id)) ?? Infinity) <= edge);
      setActiveId(read ?? ids[0]);
    },
  };
}
