import { useLayoutEffect, useState } from 'react';
import { CoursePageFrame } from '#/catalogue/course/CoursePageFrame';
import type { RootParams } from '#/core/navigation/routeParams';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { createLessonProgress, LessonProgressContext } from '../progress/LessonProgress';
import { BoughtCoursePage } from './BoughtCoursePage';
import { useBoughtCourse } from './useBoughtCourse';

/** A course that is opened in another one's place starts afresh. */
export const ProductAccessScreen = ({ route: { params } }: ScreenProps<'ProductAccess'>) => (
  <BoughtCourse key={params?.productId} {...params} />
);

function BoughtCourse({ productId, videoLesson }: RootParams['ProductAccess']) {
  const { raiseWatchPercent, ...request } = useBoughtCourse(productId);
  const { course } = request;
  const [progress] = useState(createLessonProgress);

  useLayoutEffect(() => {
    if (course) progress.readCourse(course);
  }, [course, progress]);

  return (
    <LessonProgressContext value={progress}>
      <CoursePageFrame {...request}>
        {(shown, isCovered) => (
          <BoughtCoursePage
            course={shown}
            videoLesson={videoLesson}
            isCovered={isCovered}
            onWatch={raiseWatchPercent}
          />
        )}
      </CoursePageFrame>
    </LessonProgressContext>
  );
}
