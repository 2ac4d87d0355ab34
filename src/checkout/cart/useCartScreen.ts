import { useState } from 'react';
import { useCart } from '#/cart/CartContext';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { getCartTotal } from './cartLine';

export function useCartScreen() {
  const { isLoggedIn } = useAuth();
  const { cart, isLoading, failure, reload, removeItem } = useCart();
  const navigation = useAppNavigation();
  /** The product that waits for a second word before it leaves the cart. */
  const [pendingId, setPendingId] = useState<number | null>(null);

  const { run: remove, isRunning: isRemoving } = useAction(async () => {
    if (pendingId !== null && (await removeItem(pendingId))) setPendingId(null);
  });

  const total = getCartTotal(cart);

  return {
    cart,
    total,
    request: { isLoading, failure, reload },
    isLoggedIn,
    removal: {
      // The line may leave the cart in other ways, too.
      isAsked: cart.some(({ id }) => id === pendingId),
      isRunning: isRemoving,
      ask: setPendingId,
      accept: remove,
      cancel: () => setPendingId(null),
    },
    goOn() {
      if (total > 0) navigation.navigate(isLoggedIn ? 'Payment' : 'AuthStack');
    },
  };
}
