import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { searchFor } from '#/core/records/ExploreParams';
import { useAwaited } from '#/core/requests/useAwaited';
import { useReadingTabs } from '#/widgets/tab-view/useReadingTabs';
import { instructorApi } from './instructorApi';

/** Introduction, education and achievements have a tab each; the courses, when there are any. */
const SECTIONS = [0, 1, 2];
export const COURSES = 3;

export function useInstructor(instructorId: string) {
  const navigation = useAppNavigation();
  const [instructor, request] = useAwaited(
    instructorApi.detail(instructorId),
    // Of an instructor that it doesn't know, the platform may send an empty list.
    ({ data }) => (data?.id ? data : undefined),
  );
  const { activeKey, openSection, sectionRef, scroll } = useReadingTabs(
    instructor?.products?.length ? [...SECTIONS, COURSES] : SECTIONS,
    { room: 45, reads: 'first ahead', animated: false },
  );

  return {
    instructor,
    request,
    scroll,
    sectionRef,
    activeIndex: activeKey,
    handleClick: openSection,
    seeAllCourses() {
      if (!instructor) return;
      const { id, name, seo } = instructor;
      const instructors = [{ id, title: seo?.bread_crumb ?? name }];
      navigation.navigate(
        ...searchFor({ publishStatus: 'published', categories: [], instructors }, 'relevance'),
      );
    },
  };
}
