import { useLayoutEffect, useState } from 'react';
import { ProductInfoScreenLoader } from '#/catalogue/course/ProductInfoScreenLoader';
import { useAuth } from '#/core/auth/useAuth';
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
  const { isLoggedIn } = useAuth();
  // A refresh may fail; the end of a session takes the page away.
  const steadyCourse = useSteadyCourse(course, isLoggedIn);

  useLayoutEffect(() => {
    if (course) progress.readCourse(course);
  }, [course, progress]);

  const placeholder = failure ? (
    <FailurePlaceholder failure={failure} onRetryPress={reload} />
  ) : (
    !course && <ProductInfoScreenLoader />
  );
  return (
    <LessonProgressContext value={progress}>
      {steadyCourse && (
        <BoughtCoursePage
          course={steadyCourse}
          videoLesson={videoLesson}
          isHidden={Boolean(placeholder)}
          onWatch={raiseWatchPercent}
        />
      )}
      {placeholder}
    </LessonProgressContext>
  );
}
