import type { ComponentProps } from 'react';
import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { PageSpinner } from '#/widgets/PageSpinner';
import type { OrderState } from '../order/useOrder';
import { UnconfirmedPayment } from './UnconfirmedPayment';

interface UnknownVerdictProps
  extends Pick<ComponentProps<typeof UnconfirmedPayment>, 'isChecking' | 'onCheckPress'> {
  state: OrderState;
}

/** Stands in for a verdict until the server has given it, which it does only to the payer. */
export function UnknownVerdict({ state: { order, failure }, ...check }: UnknownVerdictProps) {
  useSignInGuard();
  if (!order && !failure) return <PageSpinner />;
  return <UnconfirmedPayment title={order?.status_title} {...check} />;
}
