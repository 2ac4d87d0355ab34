import { CoursePageFrame } from '#/catalogue/course/CoursePageFrame';
import type { RootParams } from '#/core/navigation/routeParams';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { BoughtCoursePage } from './BoughtCoursePage';
import { useBoughtCourse } from './useBoughtCourse';

/** A course that is opened in another one's place starts afresh. */
export const ProductAccessScreen = ({ route: { params } }: ScreenProps<'ProductAccess'>) => (
  <BoughtCourse key={params?.productId} {...params} />
);

function BoughtCourse({ productId, videoLesson }: RootParams['ProductAccess']) {
  const request = useBoughtCourse(productId);
  return (
    <CoursePageFrame {...request}>
      {(course, isCovered) => (
        <BoughtCoursePage course={course} videoLesson={videoLesson} isCovered={isCovered} />
      )}
    </CoursePageFrame>
  );
}
