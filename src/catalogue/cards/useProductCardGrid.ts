import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { canStudy } from './courseFacts';
import { useOpenCourse } from './useOpenCourse';

export function useProductCardGrid(course: ProductCard, openInNewScreen: boolean) {
  const { isLoggedIn, isSubscriptionActive } = useAuth();
  const navigation = useAppNavigation();
  const hasAccess = canStudy(course, isSubscriptionActive);
  const { openCourse, openLessons } = useOpenCourse(course, hasAccess, openInNewScreen);

  const startLearning = () => {
    if (hasAccess || isLoggedIn) openLessons();
    else navigation.navigate('AuthStack');
  };

  return { isSubscriptionActive, openCourse, startLearning };
}
