import { IS_IN_APP_STORE } from '#/core/http/editions';
import type { CheckoutFinancial } from '#/core/records/CheckoutDetail';

/** What an order costs and who pays it, in toman. Without a word from the server all is 0. */
export function getCheckoutAmounts(
  { original_amount = 0, order_discount = 0, balance = 0 }: Partial<CheckoutFinancial> = {},
  isWalletWanted = true,
) {
  const totalPrice = original_amount - order_discount;
  // An app store takes the whole price.
  const enableWallet = !IS_IN_APP_STORE && balance > 0 && totalPrice > 0;
  const useWallet = enableWallet && isWalletWanted;
  const walletAmount = enableWallet ? Math.min(totalPrice, balance) : 0;
  return {
    /** There is credit, and something to spend it on. */
    enableWallet,
    useWallet,
    /** What the wallet pays when it is used. */
    walletAmount,
    /** What is left to pay through the bank or the store. */
    amount: Math.max(totalPrice - (useWallet ? walletAmount : 0), 0),
  };
}

/** The discounts of an order by where they come from; `total` only stands for more than one. */
export function getDiscounts({
  order_discount = 0,
  coupon_amount = 0,
}: Partial<CheckoutFinancial>) {
  const campaign = Math.max(order_discount - coupon_amount, 0);
  return {
    campaign,
    coupon: coupon_amount,
    total: campaign > 0 && coupon_amount > 0 ? order_discount : 0,
  };
}
