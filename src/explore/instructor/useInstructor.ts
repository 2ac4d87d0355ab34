import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { defaultFilter } from '#/core/records/ExploreParams';
import { useAwaited } from '#/core/requests/useAwaited';
import { activeSection, SECTION_SCROLL_OFFSET } from './activeSection';
import { instructorApi } from './instructorApi';

/** Introduction, education and achievements have a tab each; the courses' is the last, when there are any. */
const ACHIEVEMENTS = 2;

export function useInstructor(instructorId: string) {
  const navigation = useAppNavigation();
  const [instructor, request] = useAwaited(
    instructorApi.detail(instructorId),
    // Of an instructor that it doesn't know, the platform may send an empty list.
    ({ data }) => (data?.id ? data : undefined),
  );
  const lastTab = ACHIEVEMENTS + (instructor?.products?.length ? 1 : 0);

  const refScroll = useRef<ScrollView>(null);
  const sectionTops = useRef<number[]>([]);
  const [activeIndex, setActiveIndex] = useState(0);
  /** The press that the page still stands where it led. */
  const press = useRef<{ offset?: number }>(undefined);

  return {
    instructor,
    request,
    refScroll,
    activeIndex,
    /** Keeps where a section stands on the page, however often its texts and pictures move it. */
    onSectionLayout:
      (index: number) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        sectionTops.current[index] = nativeEvent.layout.y;
      },
    handleScroll(offset: number) {
      // A pressed tab stays active, also where the page is too short to bring its section to the top.
      if (press.current) {
        press.current.offset ??= offset;
        if (press.current.offset === offset) return;
        press.current = undefined;
      }
      setActiveIndex(activeSection(sectionTops.current, offset, lastTab));
    },
    handleClick(index: number) {
      setActiveIndex(index);
      press.current = {};
      const top = sectionTops.current[index] ?? 0;
      if (index === lastTab) refScroll.current?.scrollToEnd({ animated: false });
      else refScroll.current?.scrollTo({ y: top - SECTION_SCROLL_OFFSET, animated: false });
    },
    seeAllCourses() {
      if (!instructor) return;
      const { id, name, seo } = instructor;
      navigation.navigate('Explore', {
        startWithSearch: false,
        sortBy: 'relevance',
        searchType: 'product',
        filters: {
          ...defaultFilter,
          publishStatus: 'published',
          categories: [],
          instructors: [{ id, title: seo?.bread_crumb ?? name }],
        },
      });
    },
  };
}
