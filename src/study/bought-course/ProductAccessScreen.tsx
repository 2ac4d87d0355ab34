import { CoursePageFrame } from '#/catalogue/course/CoursePageFrame';
import type { RootParams } from '#/core/navigation/routeParams';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useNoteVisit } from '#/core/product/useNoteVisit';
import { useOfflineProduct } from '#/offline/useOfflineProduct';
import { BoughtCoursePage } from './BoughtCoursePage';

/** A course that is opened in another one's place starts afresh. */
export const ProductAccessScreen = ({ route: { params } }: ScreenProps<'ProductAccess'>) => (
  <BoughtCourse key={params?.productId} {...params} />
);

function BoughtCourse({ productId, videoLesson }: RootParams['ProductAccess']) {
  const { data: course, error: failure, reload } = useOfflineProduct(productId);
  useNoteVisit(course?.product.id);
  return (
    <CoursePageFrame course={course} failure={failure} reload={reload}>
      {(course, isCovered) => (
        <BoughtCoursePage course={course} videoLesson={videoLesson} isCovered={isCovered} />
      )}
    </CoursePageFrame>
  );
}
