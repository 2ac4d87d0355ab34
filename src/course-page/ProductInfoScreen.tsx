import { CoursePageFrame } from '#/catalogue/course/CoursePageFrame';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { StorefrontPage } from './StorefrontPage';
import { useStorefrontCourse } from './useStorefrontCourse';

/** A course that is opened in another one's place starts afresh. */
export const ProductInfoScreen = ({ route: { params } }: ScreenProps<'ProductInfo'>) => (
  <Storefront key={params.productId} productId={params.productId} />
);

function Storefront({ productId }: { productId: number | string }) {
  const { commentsCount, changeCourse, ...request } = useStorefrontCourse(productId);
  return (
    <CoursePageFrame {...request}>
      {(course, isCovered) => (
        <StorefrontPage
          course={course}
          isCovered={isCovered}
          commentsCount={commentsCount}
          onMutate={changeCourse}
        />
      )}
    </CoursePageFrame>
  );
}
