/*
 * Combines what the route claims about a payment with the server's check of the order. The checked
 * order first decides whether it belongs here: one that isn't for credit gets no verdict and is
 * led to its details. Otherwise the verdict follows, and with it the amounts and a refresh of the
 * profile.
 */
import { useEffect } from 'react';
import { useProfile } from '#/account/useProfile';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { isOtherThan, useLeadToDetails } from '../../order/useLeadToDetails';
import { useValidateOrder } from '../../order/useOrder';
import { getPaymentVerdict, saysPaid } from '../../payment-result/getPaymentVerdict';
import { useNotePayment } from '../../payment-result/useNotePayment';
import { formatWalletAmount } from './walletAmount';

/** How a top-up has ended. The server is asked only about one that is said to have been paid. */
export function useWalletChargeResult({ order_id, status }: AnyParams['WalletChargeStatus']) {
  const navigation = useAppNavigation();
  const isSaidPaid = saysPaid(status);
  const state = useValidateOrder(isSaidPaid && order_id ? { id: order_id, status: true } : null);
  const { order } = state;
  // The profile's balance is used only when the order's total_balance is null or undefined; a
  // total of 0 is kept.
  const { userInfo, mutate: renewProfile } = useProfile();
  const isOtherOrder = isOtherThan('credit', order);
  useLeadToDetails(order_id, isOtherOrder);
  const verdict = isOtherOrder ? undefined : getPaymentVerdict(isSaidPaid, order);
  useNotePayment(verdict);
  // Depends on the verdict alone, so the profile is renewed when that turns to paid and not on
  // later renders.
  useEffect(() => {
    // The balance may have come before the payment was checked.
    if (verdict === 'paid') renewProfile();
  }, [verdict]);

  return {
    verdict,
    state,
    balance: formatWalletAmount(Number(order?.total_balance ?? userInfo?.balance ?? 0)),
    addedCredit: formatWalletAmount(Number(order?.buy_credit_amount ?? order?.amount ?? 0)),
    openWallet: () => navigation.popTo('Wallet'),
    tryAgain: () => navigation.popTo('WalletCharge'),
    openSupport: () => navigation.navigate('SendMessage'),
    goBack: navigation.leave,
  };
}
