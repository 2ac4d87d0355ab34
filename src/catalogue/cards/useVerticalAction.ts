/*
 * Joins what the cart, the account and this run know about a course into one action for its
 * button, and carries that action out. The choice itself is left to getVerticalAction, while the
 * ways to the pages come from the caller's useOpenCourse. A successful pre-registration is
 * remembered outside the component.
 */
import { useCartActions } from '#/cart/CartContext';
import { useIsInCart } from '#/cart/useIsInCart';
import { useAuth } from '#/core/auth/useAuth';
import { createRunMemory } from '#/core/createRunMemory';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import type { CourseDoors } from './useOpenCourse';
import { getVerticalAction } from './verticalAction';

/** The courses that a user asked to be told of; their cards' records don't know it yet. */
const preRegistered = createRunMemory<true>();

/** What the button of an upright card says and does. */
export function useVerticalAction(course: ProductCard, { openCourse, openLessons }: CourseDoors) {
  const { isLoggedIn, userId } = useAuth();
  const { registerFree, preRegister } = useCartActions();
  const navigation = useAppNavigation();

  const isInCart = useIsInCart(course);
  // The user is part of the key, so another account on the same phone doesn't inherit the mark.
  const key = `${userId} ${course.id}`;
  // What was remembered wins; the record counts only while nothing is stored under the key.
  const isPreRegistered = preRegistered.useValue(key) ?? Boolean(course.is_notify_on_publish);
  const action = getVerticalAction(course, { isInCart, isPreRegistered });

  // Continuing and starting come before the login check, since getVerticalAction gives them only
  // for a bought course.
  const { run, isRunning } = useAction(async () => {
    if (action === 'continue' || action === 'start') openLessons();
    else if (!isLoggedIn) navigation.navigate('AuthStack');
    else if (action === 'registerFree') {
      if (await registerFree(course.id)) openCourse();
    } else if (await preRegister(course.id)) preRegistered.set(key, true);
  });

  return { action, run, isRunning };
}
