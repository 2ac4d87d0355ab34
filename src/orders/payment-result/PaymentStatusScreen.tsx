import { useEffect } from 'react';
import type { AnyParams } from '#/core/navigation/routeParams';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { reportFailure } from '#/platform/crashReport';
import { OrderPage } from '../order/OrderPage';
import { SubscriptionPaymentStatusScreen } from '../subscription-result/SubscriptionPaymentStatusScreen';
import { PaymentFailedScreen } from './PaymentFailedScreen';
import { PaymentSuccessScreen } from './PaymentSuccessScreen';
import { UnknownVerdict } from './UnknownVerdict';
import { usePaymentResult } from './usePaymentResult';

/** Where every purchase ends. */
export function PaymentStatusScreen({ route: { params = {} } }: ScreenProps<'PaymentStatus'>) {
  const { id, type } = params;
  useEffect(() => {
    if (id) return;
    reportFailure(new Error('payment/status'), { screen: 'PaymentStatus', contexts: { params } });
  }, [id]);

  if (type === 'subscription') return <SubscriptionPaymentStatusScreen params={params} />;
  return <CoursePaymentResult params={params} />;
}

function CoursePaymentResult({ params }: { params: AnyParams['PaymentStatus'] }) {
  const result = usePaymentResult(params);
  if (result.verdict === 'paid') return <PaymentSuccessScreen result={result} />;
  if (result.verdict === 'unpaid') return <PaymentFailedScreen result={result} />;
  return (
    <OrderPage {...result.page}>
      <UnknownVerdict
        state={result.state}
        isChecking={result.isChecking}
        onCheckPress={result.checkAgain}
      />
    </OrderPage>
  );
}
