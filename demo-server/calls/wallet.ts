/*
 * Lists an account's credit transactions and starts a top-up by placing a credit order and
 * returning its gateway address.
 */
import { type CallTable, refused, signedIn } from '../call';
import { gatewayOf, placeOrder } from '../orders';
import { transactionsOf } from '../wallet';

export const walletCalls: CallTable = {
  'GET v1/user/profile/credit/transaction': signedIn(({ account }) => ({
    data: transactionsOf(account),
  })),

  'POST v1/order/credit': signedIn(({ body, account }) => {
    const amount = Number(body.credit);
    // Both limits are allowed. Text that is no number becomes NaN, fails both comparisons and is
    // refused.
    return amount >= 100_000 && amount <= 1_000_000
      ? { url: gatewayOf(placeOrder(account, { kind: 'credit' }, { amount })) }
      : refused('مبلغ افزایش اعتبار باید بین ۱۰۰ هزار تا ۱ میلیون تومان باشد.');
  }),
};
