import { AppButton } from 'design-system';
import { useEffect } from 'react';
import type { AnyParams } from '#/core/navigation/routeParams';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { reportFailure } from '#/platform/crashReport';
import { t } from '#/texts/t';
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
  const { verdict, invoice } = result;
  // The page stays while the verdict comes: a new one would begin with its title again.
  return (
    <OrderPage
      {...result.page}
      headerAction={
        verdict === 'paid' && (
          <AppButton
            title={t('profile.receipt')}
            appearance="textAction"
            inProgress={invoice.open.isRunning || !result.state.order}
            onPress={invoice.open.run}
          />
        )
      }
    >
      {verdict === 'paid' && <PaymentSuccessScreen result={result} />}
      {verdict === 'unpaid' && <PaymentFailedScreen result={result} />}
      {verdict === 'unknown' && (
        <UnknownVerdict
          state={result.state}
          isChecking={result.isChecking}
          onCheckPress={result.checkAgain}
        />
      )}
    </OrderPage>
  );
}
