/*
 * Loads the course that the route names and leaves failure and reloading to CoursePageFrame, which
 * calls its child function with the course to draw the page.
 */
import { CoursePageFrame } from '#/catalogue/course/CoursePageFrame';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useNoteVisit } from '#/core/product/useNoteVisit';
import { useOfflineProduct } from '#/offline/useOfflineProduct';
import { BoughtCoursePage } from './BoughtCoursePage';

export function ProductAccessScreen({ route }: ScreenProps<'ProductAccess'>) {
  const { productId, videoLesson } = route.params;
  const { data: course, error: failure, reload } = useOfflineProduct(productId);
  // Undefined until the course has come, so the visit goes by the id in the loaded record.
  useNoteVisit(course?.product.id);
  return (
    <CoursePageFrame course={course} failure={failure} reload={reload}>
      {(course) => <BoughtCoursePage course={course} videoLesson={videoLesson} />}
    </CoursePageFrame>
  );
}
