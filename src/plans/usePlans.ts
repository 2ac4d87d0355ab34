import { useState } from 'react';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import { useRequest } from '#/core/requests/useRequest';

const NO_PLANS: readonly SubscriptionPlan[] = [];

/** The plans on sale, in the platform's order. Once known they stay, also when it refuses later. */
export function usePlans({ isWanted = true } = {}) {
  const { data: reply, error, mutate } = useRequest(isWanted ? subscriptionApi.plans() : null);
  const [plans, setPlans] = useState(NO_PLANS);
  const received = reply?.status ? (reply.data ?? NO_PLANS) : plans;
  if (received !== plans) setPlans(received);
  return {
    plans: received,
    /** What became of the question: the reason when a plan is missing, and nothing until then. */
    outcome: error ?? reply,
    reload: () => mutate(undefined, { revalidate: true }),
  };
}
