import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { PageSpinner } from '#/widgets/PageSpinner';
import { UnconfirmedPayment } from '../payment-result/UnconfirmedPayment';
import { RefusedPlanPayment } from './RefusedPlanPayment';
import { SubscriptionPaymentSuccessScreen } from './SubscriptionPaymentSuccessScreen';
import { SubscriptionResultFrame } from './SubscriptionResultFrame';
import { useSubscriptionConfirmation } from './useSubscriptionConfirmation';

interface SubscriptionConfirmationProps {
  id?: number;
  orderId?: number;
  planTitle?: string;
}

/** What the platform says of a payment that is said to have been made. */
export function SubscriptionConfirmation({
  id,
  orderId,
  planTitle,
}: SubscriptionConfirmationProps) {
  // The plan is open only to who paid for it, who may have been signed out at the bank.
  useSignInGuard();
  const { payment, verdict, checkAgain } = useSubscriptionConfirmation(id, orderId);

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
  if (verdict === 'unpaid') {
    return <RefusedPlanPayment orderId={orderId} onCheckPress={checkAgain} />;
  }
  return (
    <SubscriptionResultFrame>
      {verdict ? <UnconfirmedPayment onCheckPress={checkAgain} /> : <PageSpinner />}
    </SubscriptionResultFrame>
  );
}
