import { orderApi } from '#/core/api/orderApi';
import { useAwaited } from '#/core/requests/useAwaited';
import { PageSpinner } from '#/widgets/PageSpinner';
import { useLeadToDetails } from '../order/useLeadToDetails';
import { getPaymentVerdict } from '../payment-result/getPaymentVerdict';
import { UnconfirmedPayment } from '../payment-result/UnconfirmedPayment';
import { SubscriptionPaymentFailedScreen } from './SubscriptionPaymentFailedScreen';
import { SubscriptionResultFrame } from './SubscriptionResultFrame';

interface RefusedPlanPaymentProps {
  orderId?: number;
  onCheckPress: () => void;
}

/** An order that has paid for no plan: perhaps for something else, or the bank's word is still on its way. */
export function RefusedPlanPayment({ orderId, onCheckPress }: RefusedPlanPaymentProps) {
  const [order, { isLoading }] = useAwaited(
    orderId ? orderApi.order(orderId) : null,
    ({ data }) => data,
  );
  const isOtherOrder = useLeadToDetails(orderId, order, 'plan');

  // Of one that nobody can tell of the payer is told so, too: else they would pay again.
  if (getPaymentVerdict(true, order ?? null) === 'unpaid')
    return <SubscriptionPaymentFailedScreen />;
  return (
    <SubscriptionResultFrame>
      {isLoading || isOtherOrder ? (
        <PageSpinner />
      ) : (
        <UnconfirmedPayment onCheckPress={onCheckPress} />
      )}
    </SubscriptionResultFrame>
  );
}
