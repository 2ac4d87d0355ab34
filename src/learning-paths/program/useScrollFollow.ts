import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** How far below the top edge a category already counts as the one that is read. */
const LOOK_AHEAD = 24;
/** Of the scroll that a pressed chip starts. */
const MUTE_TIME = 450;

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
  const muteTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(muteTimer.current), []);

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
      clearTimeout(muteTimer.current);
      muteTimer.current = setTimeout(() => {
        muteTimer.current = undefined;
      }, MUTE_TIME);
      scrollRef.current?.scrollTo({ y, animated: true });
    },
    handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (muteTimer.current !== undefined) return;
      const edge = nativeEvent.contentOffset.y + LOOK_AHEAD;
      const read = ids.findLast((id) => (offsetOf(places.current.get(id)) ?? Infinity) <= edge);
      setActiveId(read ?? ids[0]);
    },
  };
}
