/*
 * Gives a course card its two ways on: to the course's page, and straight into learning. Whether
 * the user has access is worked out once, and both ways rest on it.
 */
import { useCartActions } from '#/cart/CartContext';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { canStudy } from './courseFacts';
import { useOpenCourse } from './useOpenCourse';

export function useProductCardGrid(course: ProductCard, openInNewScreen: boolean) {
  const { isLoggedIn, isSubscriptionActive } = useAuth();
  const { registerFree } = useCartActions();
  const navigation = useAppNavigation();
  const hasAccess = canStudy(course, isSubscriptionActive);
  const { page, openCourse, openLessons } = useOpenCourse(course, hasAccess, openInNewScreen);

  // The order of the rules counts: a guest who starts a free video is sent to AuthStack, because
  // the login is checked before the type.
  const startLearning = async () => {
    if (hasAccess) openLessons();
    else if (!isLoggedIn) navigation.navigate('AuthStack');
    // The page of a free video registers its viewers itself.
    else if (course.type === 'video') openCourse();
    else if (await registerFree(course.id)) openLessons();
  };

  return { isSubscriptionActive, page, openCourse, startLearning };
}
