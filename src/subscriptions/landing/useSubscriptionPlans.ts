import { useState } from 'react';
import { useSubscriptionActivatePlan } from '#/plans/activation/useSubscriptionActivatePlan';
import { usePlans } from '#/plans/usePlans';

/** The plans and the chosen one: the first at first, and again when other plans are on sale. */
export function useSubscriptionPlans() {
  const { plans, request } = usePlans();
  const [choice, setChoice] = useState({ plans, selectedPlan: plans[0] });
  if (choice.plans !== plans) setChoice({ plans, selectedPlan: plans[0] });
  const { selectedPlan } = choice;

  return {
    plans,
    selectedPlan,
    request,
    handleSelectedPlanChange: (id: number) =>
      setChoice({ plans, selectedPlan: plans.find((plan) => plan.id === id) }),
    activation: useSubscriptionActivatePlan(selectedPlan),
  };
}
