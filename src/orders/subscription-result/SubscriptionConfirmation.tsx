import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { PageSpinner } from '#/widgets/PageSpinner';
import { UnconfirmedPayment } from '../payment-result/UnconfirmedPayment';
import { SubscriptionPaymentFailedScreen } from './SubscriptionPaymentFailedScreen';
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
  const { verdict, isVerified, checkAgain } = useSubscriptionConfirmation(id, orderId);

  if (verdict === 'paid') {
    return (
      <SubscriptionPaymentSuccessScreen
        isVerified={isVerified}
        orderId={orderId}
        planTitle={planTitle}
      />
    );
  }
  if (verdict === 'unpaid') return <SubscriptionPaymentFailedScreen />;
  return (
    <SubscriptionResultFrame>
      {verdict ? <UnconfirmedPayment onCheckPress={checkAgain} /> : <PageSpinner />}
    </SubscriptionResultFrame>
  );
}
