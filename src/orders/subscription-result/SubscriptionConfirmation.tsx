import { orderApi } from '#/core/api/orderApi';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useAwaited } from '#/core/requests/useAwaited';
import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { PageSpinner } from '#/widgets/PageSpinner';
import { isOtherThan, useLeadToDetails } from '../order/useLeadToDetails';
import { getPaymentVerdict } from '../payment-result/getPaymentVerdict';
import { UnconfirmedPayment } from '../payment-result/UnconfirmedPayment';
import { SubscriptionPaymentFailedScreen } from './SubscriptionPaymentFailedScreen';
import { SubscriptionPaymentSuccessScreen } from './SubscriptionPaymentSuccessScreen';
import { SubscriptionResultPage } from './SubscriptionResultPage';
import { useSubscriptionConfirmation } from './useSubscriptionConfirmation';

/** What the platform says of a payment that is said to have been made. */
export function SubscriptionConfirmation({
  id,
  order_id: orderId,
  planTitle,
}: AnyParams['PaymentStatus']) {
  // The plan is open only to who paid for it, who may have been signed out at the bank.
  useSignInGuard();
  const { payment, verdict, checkAgain } = useSubscriptionConfirmation(id, orderId);

  // An order that has paid for no plan: perhaps for something else, or the bank's word is still on its way.
  const isRefused = verdict === 'unpaid';
  const [order = null, { isLoading }] = useAwaited(
    isRefused && orderId ? orderApi.order(orderId) : null,
    ({ data }) => data,
  );
  const outcome = getPaymentVerdict(true, order);
  // A plan that was paid and isn't there has perhaps ended: nobody waits for its confirmation.
  const isToldThere = isOtherThan('plan', order) || outcome === 'paid';
  useLeadToDetails(orderId, isToldThere);

  if (verdict === 'paid') {
    // A subscriber may have got here with the number of another order, which is none of a plan.
    const isOfThisOrder = payment !== 'unpaid';
    return (
      <SubscriptionPaymentSuccessScreen
        isVerified={payment === 'paid'}
        orderId={isOfThisOrder ? orderId : undefined}
        planTitle={isOfThisOrder ? planTitle : undefined}
      />
    );
  }
  // Of one that nobody can tell of the payer is told so, too: else they would pay again.
  if (isRefused && outcome === 'unpaid') {
    return <SubscriptionPaymentFailedScreen />;
  }
  const isAwaited = !verdict || isLoading || isToldThere;
  return (
    <SubscriptionResultPage>
      {isAwaited ? <PageSpinner /> : <UnconfirmedPayment onCheckPress={checkAgain} />}
    </SubscriptionResultPage>
  );
}
