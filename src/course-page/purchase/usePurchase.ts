/*
 * Works out the one action that a course offers and carries it out on a press. The action is
 * derived anew at each render from the course, the cart and an unconfirmed order. A press either
 * navigates or starts the shared request, which branches on the same action. A free registration
 * or a pre-registration that succeeds hands a changed course to onMutate, while adding to the cart
 * changes no course.
 */
import { useCartActions, useCartIds } from '#/cart/CartContext';
import { useUnconfirmedOrder } from '#/cart/unconfirmedPurchases';
import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Course } from '#/core/records/Course';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { getPurchaseAction } from './purchaseAction';

/** The one thing to do with a course, and doing it. */
export function usePurchase(course: Course, onMutate: (course: Course) => void) {
  const { product, user } = course;
  const { isLoggedIn } = useAuth();
  const { addItem, registerFree, preRegister } = useCartActions();
  const navigation = useAppNavigation();
  const unconfirmedOrder = useUnconfirmedOrder(product.id);
  const action = getPurchaseAction(course, {
    isInCart: useCartIds().has(product.id),
    isPaid: unconfirmedOrder !== undefined,
  });

  async function addToCart() {
    const hasItem = Boolean(product.has_auxiliary_product);
    // The second argument is false for a course with a posted item; that case alone goes on to the
    // message below.
    const isAdded = await addItem(product.id, !hasItem);
    if (!isAdded || !hasItem) return;
    showInfoMessage(t('product.physicalProductAddToCartMessage', { title: product.title ?? '' }));
  }

  // The last branch needs no test of its own: onPress starts the request for three actions, and
  // preRegister is the one left.
  const { run: request, isRunning } = useAction(async () => {
    if (action === 'addToCart') {
      await addToCart();
    } else if (action === 'startFree') {
      // The page leads the owner of a course on to it.
      if (await registerFree(product.id)) onMutate({ ...course, user: { ...user, is_buy: true } });
    } else if (await preRegister(product.id)) {
      onMutate({ ...course, user: { ...user, is_notify_on_publish: true } });
    }
  });

  // The actions soldOut and preRegistered have no case, so a press on them does nothing. Only the
  // two registrations ask for a login first; the cart takes a course from a guest too.
  function onPress() {
    switch (action) {
      case 'study':
        return navigation.replace('ProductAccess', { productId: product.id });
      case 'awaitPayment':
        return navigation.navigate('PaymentStatus', { id: unconfirmedOrder, status: 'success' });
      case 'openCart':
        return navigation.openTab('Cart');
      case 'addToCart':
        return request();
      case 'startFree':
      case 'preRegister':
        return isLoggedIn ? request() : navigation.navigate('AuthStack');
    }
  }

  return { action, onPress, isRunning };
}
