import { unstable_serialize, useSWRConfig } from 'swr';
import { courseApi } from '#/core/api/courseApi';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { preloadReply } from '#/core/requests/preloadReply';

/** The ways from a card: to the lessons, and to whatever page of the course suits the user. */
export interface CourseDoors {
  openLessons: () => void;
  openCourse: () => void;
}

export function useOpenCourse(
  course: ProductCard,
  hasAccess: boolean,
  openInNewScreen: boolean,
  /** Of the course that is studied, if another took its place. */
  lessonsKey?: string | number,
): CourseDoors {
  const navigation = useAppNavigation();
  const { cache } = useSWRConfig();

  /** The course is on its way while its page is still being drawn. */
  const askAhead = () => {
    const product = courseApi.product(course.id);
    if (!cache.get(unstable_serialize(product.requestCache.key()))) preloadReply(product);
  };

  const openLessons = () => {
    if (course.type === 'video')
      navigation.navigate('FreeCourse', { slug: course.slug ?? String(course.id) });
    else navigation.navigate('ProductAccess', { productId: lessonsKey ?? course.id });
  };

  const openCourse = () => {
    if (course.type === 'video' || hasAccess) return openLessons();
    askAhead();
    if (openInNewScreen) navigation.navigate('ProductInfo', { productId: course.id });
    else navigation.turnTo('ProductInfo', { productId: course.id });
  };

  return { openLessons, openCourse };
}
