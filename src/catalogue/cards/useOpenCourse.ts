import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getProductShowKey } from '#/core/product/getProductShowKey';
import type { ProductCard } from '#/core/records/ProductCard';

/** The ways from a card: to the lessons, and to whatever page of the course suits the user. */
export interface CourseDoors {
  openLessons: () => void;
  openCourse: () => void;
}

export function useOpenCourse(
  course: ProductCard,
  hasAccess: boolean,
  openInNewScreen: boolean,
): CourseDoors {
  const navigation = useAppNavigation();

  const openLessons = () => {
    if (course.type === 'video')
      navigation.navigate('FreeCourse', { slug: course.slug ?? String(course.id) });
    else navigation.navigate('ProductAccess', { productId: getProductShowKey(course) });
  };

  const openCourse = () => {
    if (course.type === 'video' || hasAccess) openLessons();
    else if (openInNewScreen) navigation.push('ProductInfo', { productId: course.id });
    else navigation.navigate('ProductInfo', { productId: course.id });
  };

  return { openLessons, openCourse };
}
