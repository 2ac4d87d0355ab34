import { useState } from 'react';
import { useCartActions } from '#/cart/CartContext';
import { useIsInCart } from '#/cart/useIsInCart';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import type { CourseDoors } from './useOpenCourse';
import { getVerticalAction } from './verticalAction';

/** What the button of an upright card says and does. */
export function useVerticalAction(course: ProductCard, { openCourse, openLessons }: CourseDoors) {
  const { isLoggedIn } = useAuth();
  const { registerFree, preRegister } = useCartActions();
  const navigation = useAppNavigation();

  const isInCart = useIsInCart(course);
  const [isPreRegistered, setIsPreRegistered] = useState(Boolean(course.is_notify_on_publish));
  const action = getVerticalAction(course, { isInCart, isPreRegistered });

  const { run, isRunning } = useAction(async () => {
    if (action === 'continue' || action === 'start') openLessons();
    else if (!isLoggedIn) navigation.navigate('AuthStack');
    else if (action === 'registerFree') (await registerFree(course.id)) && openCourse();
    else setIsPreRegistered(await preRegister(course.id));
  });

  return { action, run, isRunning };
}
