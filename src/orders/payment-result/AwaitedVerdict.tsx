import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { FailurePlaceholder } from '#/widgets/FailurePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import type { OrderState } from '../order/useOrder';

/** Stands in for a verdict until the server has given it, which it does only to the payer. */
export function AwaitedVerdict({ state: { failure, reload } }: { state: OrderState }) {
  useSignInGuard();
  return failure ? <FailurePlaceholder failure={failure} onRetryPress={reload} /> : <PageSpinner />;
}
