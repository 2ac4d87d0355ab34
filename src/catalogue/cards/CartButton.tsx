import { IconButton } from 'design-system';
import { useCartActions } from '#/cart/CartContext';
import { useIsInCart } from '#/cart/useIsInCart';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';

/** Puts a course in the cart. In a recycled card it needs the course's id as its key. */
export function CartButton({ course }: { course: ProductCard }) {
  const { addItem } = useCartActions();
  const isInCart = useIsInCart(course);
  const { run, isRunning } = useAction(() => addItem(course.id));
  const look = isInCart
    ? ({ icon: 'ShoppingCart1Fill', customColor: 'brand' } as const)
    : ({ icon: 'ShoppingCartplus1', customColor: 'primary' } as const);

  return (
    <IconButton
      {...(isRunning ? { icon: 'Loadingcircle1' } : look)}
      disabled={isRunning}
      accessibilityLabel={t(isInCart ? 'common.shoppingCart' : 'common.addToShoppingCart')}
      onPress={() => {
        if (!isInCart) run();
      }}
    />
  );
}
