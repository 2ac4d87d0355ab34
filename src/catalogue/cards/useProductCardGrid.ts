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

  const startLearning = async () => {
    if (!hasAccess && !isLoggedIn) navigation.navigate('AuthStack');
    // A free course has lessons only for those who are registered; a free video takes care of it itself.
    else if (hasAccess || course.type === 'video' || (await registerFree(course.id))) openLessons();
  };

  return { isSubscriptionActive, page, openCourse, startLearning };
}
