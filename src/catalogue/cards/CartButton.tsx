import { IconButton } from 'design-system';
import { StyleSheet } from 'react-native';
import { useCartActions } from '#/cart/CartContext';
import { useUnconfirmedOrder } from '#/cart/unconfirmedPurchases';
import { useIsInCart } from '#/cart/useIsInCart';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';

interface CartButtonProps {
  course: ProductCard;
  /** Leads to the cart once the course is in it. */
  opensCart?: boolean;
}

/** Puts a course in the cart. In a recycled card it needs the course's id as its key. */
export function CartButton({ course, opensCart = false }: CartButtonProps) {
  const { addItem } = useCartActions();
  const navigation = useAppNavigation();
  const isInCart = useIsInCart(course);
  const unconfirmedOrder = useUnconfirmedOrder(course.id);
  const { run: add, isRunning } = useAction(() => addItem(course.id));

  const inCart = opensCart ? 'wayToCart' : 'inCart';
  const state = unconfirmedOrder ? 'paid' : isInCart ? inCart : 'forSale';
  const { labelKey, ...look } = LOOKS[state];

  const press = () => {
    if (unconfirmedOrder) {
      navigation.navigate('PaymentStatus', { id: unconfirmedOrder, status: 'success' });
    } else if (!isInCart) add();
    else if (opensCart) navigation.openTab('Cart');
  };

  return (
    <IconButton
      {...look}
      inProgress={isRunning}
      accessibilityLabel={t(labelKey)}
      onPress={press}
      style={styles.button}
    />
  );
}

const LOOKS = {
  paid: { icon: 'CircleClock1', customColor: 'brand', labelKey: 'cart.purchaseAwaited' },
  inCart: { icon: 'ShoppingCart1Fill', customColor: 'brand', labelKey: 'common.shoppingCart' },
  wayToCart: { icon: 'ShoppingCartcheck1', customColor: 'brand', labelKey: 'common.shoppingCart' },
  forSale: {
    icon: 'ShoppingCartplus1',
    customColor: 'primary',
    labelKey: 'common.addToShoppingCart',
  },
} as const;

// The glyph, not its empty box, stands at the edge of the card.
const styles = StyleSheet.create({ button: { marginLeft: -10 } });
