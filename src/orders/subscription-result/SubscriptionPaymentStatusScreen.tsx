import { useEffect, useState } from 'react';
import type { AnyParams } from '#/core/navigation/routeParams';
import {
  clearPendingSubscriptionPlanTitle,
  getPendingSubscriptionPlanTitle,
} from '#/plans/pendingPlanTitle';
import { SubscriptionConfirmation } from './SubscriptionConfirmation';
import { SubscriptionPaymentFailedScreen } from './SubscriptionPaymentFailedScreen';

type PaymentParams = AnyParams['PaymentStatus'];

/** How the payment for a plan has ended. A second link while one shows opens a result of its own. */
export const SubscriptionPaymentStatusScreen = ({ params }: { params: PaymentParams }) => (
  <Result key={[params.id, params.order_id, params.status].join()} {...params} />
);

function Result({ id, order_id, status, planTitle: givenTitle }: PaymentParams) {
  const [planTitle] = useState(() => givenTitle ?? getPendingSubscriptionPlanTitle());
  useEffect(clearPendingSubscriptionPlanTitle, []);

  return String(status).toLowerCase() === 'true' ? (
    <SubscriptionConfirmation id={id} orderId={order_id} planTitle={planTitle} />
  ) : (
    <SubscriptionPaymentFailedScreen />
  );
}
