/*
 * Requests the course that the route names and lets the frame hand it to the sales page once there
 * is one. Changes made there go back through `changeCourse`.
 */
import { CoursePageFrame } from '#/catalogue/course/CoursePageFrame';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { StorefrontPage } from './StorefrontPage';
import { useStorefrontCourse } from './useStorefrontCourse';

export function ProductInfoScreen({ route }: ScreenProps<'ProductInfo'>) {
  const { productId } = route.params;
  const { commentsCount, changeCourse, ...request } = useStorefrontCourse(productId);
  return (
    <CoursePageFrame {...request}>
      {(course) => (
        <StorefrontPage course={course} commentsCount={commentsCount} onMutate={changeCourse} />
      )}
    </CoursePageFrame>
  );
}
