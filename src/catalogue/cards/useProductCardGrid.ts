import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { canStudy } from './courseFacts';

/** Where the parts of a course's card lead. */
export function useProductCardGrid(course: ProductCard, openInNewScreen: boolean) {
  const { isLoggedIn, isSubscriptionActive } = useAuth();
  const navigation = useAppNavigation();
  const hasAccess = canStudy(course, isSubscriptionActive);

  const openLessons = () => {
    if (course.type === 'video') navigation.navigate('FreeCourse', { slug: course.slug ?? '' });
    else navigation.navigate('ProductAccess', { productId: course.id });
  };

  const openCourse = () => {
    if (course.type === 'video' || hasAccess) openLessons();
    else if (openInNewScreen) navigation.push('ProductInfo', { productId: course.id });
    else navigation.navigate('ProductInfo', { productId: course.id });
  };

  const startLearning = () => {
    if (hasAccess || isLoggedIn) openLessons();
    else navigation.navigate('AuthStack');
  };

  return { isSubscriptionActive, openCourse, startLearning };
}
