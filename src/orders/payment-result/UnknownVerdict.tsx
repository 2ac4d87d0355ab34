import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { PageSpinner } from '#/widgets/PageSpinner';
import type { OrderState } from '../order/useOrder';
import { UnconfirmedPayment } from './UnconfirmedPayment';

/** Stands in for a verdict until the server has given it, which it does only to the payer. */
export function UnknownVerdict({ state: { order, failure, reload } }: { state: OrderState }) {
  useSignInGuard();
  if (!order && !failure) return <PageSpinner />;
  return <UnconfirmedPayment title={order?.status_title} onCheckPress={reload} />;
}
