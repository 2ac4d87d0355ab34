import { useEffect, useState } from 'react';
import type { AnyParams } from '#/core/navigation/routeParams';
import {
  clearPendingSubscriptionPlanTitle,
  getPendingSubscriptionPlanTitle,
} from '#/plans/pendingPlanTitle';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { SubscriptionConfirmation } from './SubscriptionConfirmation';
import { SubscriptionPaymentFailedScreen } from './SubscriptionPaymentFailedScreen';

/** How the payment for a plan has ended. */
export function SubscriptionPaymentStatusScreen({
  params,
}: {
  params: AnyParams['PaymentStatus'];
}) {
  const [planTitle] = useState(() => params.planTitle ?? getPendingSubscriptionPlanTitle());
  useEffect(clearPendingSubscriptionPlanTitle, []);

  return (
    <>
      <AppHeader
        back
        textAlign="right"
        options={{ headerTitle: t('subscription.orderDetailsTitle') }}
      />
      {String(params.status).toLowerCase() === 'true' ? (
        <SubscriptionConfirmation {...params} planTitle={planTitle} />
      ) : (
        <SubscriptionPaymentFailedScreen />
      )}
    </>
  );
}
