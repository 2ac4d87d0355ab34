import { useEffect, useState } from 'react';
import type { AnyParams } from '#/core/navigation/routeParams';
import {
  clearPendingSubscriptionPlanTitle,
  getPendingSubscriptionPlanTitle,
} from '#/plans/pendingPlanTitle';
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

  return String(params.status).toLowerCase() === 'true' ? (
    <SubscriptionConfirmation {...params} planTitle={planTitle} />
  ) : (
    <SubscriptionPaymentFailedScreen />
  );
}
