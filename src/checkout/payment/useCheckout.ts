import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useCart } from '#/cart/CartContext';
import { getCheckoutAmounts } from './checkoutAmounts';

/** The order that is being paid: the server's detail, and what it costs with and without the wallet. */
export function useCheckout() {
  const cart = useCart();
  const { setCurrentCartType, checkoutDetail } = cart;
  useFocusEffect(
    useCallback(() => {
      setCurrentCartType('checkout');
      return () => setCurrentCartType('cart');
    }, [setCurrentCartType]),
  );

  const [isWalletWanted, setUseWallet] = useState(true);
  const amounts = getCheckoutAmounts(checkoutDetail?.financial, isWalletWanted);

  return { ...cart, ...amounts, setUseWallet };
}
