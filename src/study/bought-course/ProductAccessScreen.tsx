import { useLayoutEffect, useState } from 'react';
import { ProductInfoScreenLoader } from '#/catalogue/course/ProductInfoScreenLoader';
import type { RootParams } from '#/core/navigation/routeParams';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { FailurePlaceholder } from '#/widgets/FailurePlaceholder';
import { createLessonProgress, LessonProgressContext } from '../progress/LessonProgress';
import { BoughtCoursePage } from './BoughtCoursePage';
import { useBoughtCourse } from './useBoughtCourse';
import { useSteadyCourse } from './useSteadyCourse';

/** A course that is opened in another one's place starts afresh. */
export const ProductAccessScreen = ({ route: { params } }: ScreenProps<'ProductAccess'>) => (
  <BoughtCourse key={params?.productId} {...params} />
);

function BoughtCourse({ productId, videoLesson }: RootParams['ProductAccess']) {
  const { course, failure, reload, raiseWatchPercent } = useBoughtCourse(productId);
  const [progress] = useState(createLessonProgress);
  const steadyCourse = useSteadyCourse(course);

  useLayoutEffect(() => {
    if (course) progress.readCourse(course);
  }, [course, progress]);

  if (!steadyCourse && !failure) return <ProductInfoScreenLoader />;
  return (
    <LessonProgressContext value={progress}>
      {steadyCourse && (
        <BoughtCoursePage
          course={steadyCourse}
          videoLesson={videoLesson}
          isHidden={Boolean(failure)}
          onWatch={raiseWatchPercent}
        />
      )}
      {failure && <FailurePlaceholder failure={failure} onRetryPress={reload} />}
    </LessonProgressContext>
  );
}
