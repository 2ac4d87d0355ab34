import { subscriptionApi } from '#/core/api/subscriptionApi';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import { useAwaited } from '#/core/requests/useAwaited';

const NO_PLANS: readonly SubscriptionPlan[] = [];

/** The plans on sale, in the platform's order. Once known they stay, also when it refuses later. */
export function usePlans() {
  const [plans = NO_PLANS, request] = useAwaited(subscriptionApi.plans(), ({ data }) =>
    data?.length ? data : undefined,
  );
  return { plans, request };
}
