import { unstable_serialize, useSWRConfig } from 'swr';
import { courseApi } from '#/core/api/courseApi';
import { type Destination, useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { preloadReply } from '#/core/requests/preloadReply';

export type CourseDoors = ReturnType<typeof useOpenCourse>;

/** The ways from a card: to the lessons, and to whatever page of the course suits the user. */
export function useOpenCourse(
  course: ProductCard,
  hasAccess: boolean,
  openInNewScreen: boolean,
  /** Of the course that is studied, if another took its place. */
  lessonsKey?: string | number,
) {
  const navigation = useAppNavigation();
  const { cache } = useSWRConfig();

  /** The course is on its way while its page is still being drawn. */
  const askAhead = () => {
    const product = courseApi.product(course.id);
    if (!cache.get(unstable_serialize(product.requestCache.key()))) preloadReply(product);
  };

  const lessons: Destination = ['ProductAccess', { productId: lessonsKey ?? course.id }];
  const openLessons = () => navigation.open(...lessons);

  const findPage = (): Destination => {
    if (course.type === 'video') return ['FreeCourse', { slug: course.slug ?? String(course.id) }];
    return hasAccess ? lessons : ['ProductInfo', { productId: course.id }];
  };
  const page = findPage();
  const isOffer = page[0] === 'ProductInfo';
  const openCourse = () => {
    if (isOffer) askAhead();
    if (isOffer && !openInNewScreen) navigation.turnTo(...page);
    else navigation.open(...page);
  };

  return { page, openLessons, openCourse };
}
