import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CoveredContext } from '#/core/navigation/CoveredContext';
import type { Course } from '#/core/records/Course';
import type { Failure } from '#/core/requests/Failure';
import { useKeptReply } from '#/core/requests/useKeptReply';
import { AwaitedPage } from '#/widgets/AwaitedPage';
import { ProductInfoScreenLoader } from './ProductInfoScreenLoader';
import { useSteadyCourse } from './useSteadyCourse';

interface CoursePageFrameProps<Some extends Course> {
  course: Some | null;
  /** Why it doesn't come, or can't be renewed. */
  failure?: Failure;
  reload: () => void;
  children: (course: Some) => ReactNode;
}

/**
 * Holds a course's page, bought or not. A refresh that fails covers the page until another try has
 * succeeded; its film, its place and what was open in it are then as they were.
 */
export function CoursePageFrame<Some extends Course>({
  course,
  failure,
  reload,
  children,
}: CoursePageFrameProps<Some>) {
  const kept = useKeptReply(true);
  kept.note(course ?? undefined);
  const shown = useSteadyCourse(course, kept.mayShow);
  const isCovered = failure !== undefined || !course;

  return (
    <>
      {shown && (
        // Always a view of its own: Android would move the film out of one that comes and goes.
        <View collapsable={false} style={isCovered ? styles.covered : styles.page}>
          <CoveredContext value={isCovered}>{children(shown)}</CoveredContext>
        </View>
      )}
      {failure && (
        <AwaitedPage
          title={shown?.product.title}
          isLoading={false}
          failure={failure}
          reload={reload}
        />
      )}
      {!failure && !course && <ProductInfoScreenLoader />}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, covered: { display: 'none' } });
