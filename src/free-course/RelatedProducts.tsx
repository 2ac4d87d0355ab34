/*
 * Fetches the course cards that belong to a product and lists them as links, each leading to the
 * page that suits its type.
 */
import { CourseFact } from '#/catalogue/cards/CourseFact';
import { CourseSection } from '#/catalogue/course/CourseSection';
import { courseApi } from '#/core/api/courseApi';
import { getDuration } from '#/core/product/getDuration';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAwaited } from '#/core/requests/useAwaited';
import { t } from '#/texts/t';
import { Link } from '#/widgets/links/Link';
import { PictureRow } from './PictureRow';

/** What to watch next. */
export function RelatedProducts({ productId }: { productId: number }) {
  // The default keeps the list empty while there is no value yet. relatedProducts steps in only
  // when recommended_products is null or undefined; an empty recommended list is used as it is and
  // leaves just the section title.
  const [courses = []] = useAwaited(
    courseApi.cards(productId),
    ({ data }) => data?.recommended_products ?? data?.relatedProducts,
  );
  return (
    <CourseSection title={t('freeCourse.relatedCourse')}>
      {courses.map((course) => (
        <RelatedProductItem key={course.id} course={course} />
      ))}
    </CourseSection>
  );
}

function RelatedProductItem({ course }: { course: ProductCard }) {
  // The slug's default may use id because id is taken out before it: a course with id 1058 and no
  // slug gets "1058". Videos are opened by that slug, other types by the numeric id.
  const { id, slug = String(id), type, title, duration } = course;
  return (
    <Link to={type === 'video' ? ['FreeCourse', { slug }] : ['ProductInfo', { productId: id }]}>
      <PictureRow picture={getProductPngImage(course)} pictureWidth={112} title={title}>
        <CourseFact icon="TimeCircle" text={getDuration(duration).trim()} />
      </PictureRow>
    </Link>
  );
}
