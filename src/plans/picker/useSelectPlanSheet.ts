/*
 * Holds the choice of plan for the sheet and joins it to the activation flow.
 */
import { useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useSubscriptionActivatePlan } from '../activation/useSubscriptionActivatePlan';
import { usePlans } from '../usePlans';
import { findYearlyPlan } from './findYearlyPlan';

/** The plans of the sheet, and the chosen one: the yearly one until the user chooses. */
export function useSelectPlanSheet(onClose: () => void) {
  const navigation = useAppNavigation();
  const { plans } = usePlans();
  const [selectedId, selectPlan] = useState<number>();
  const defaultPlan = findYearlyPlan(plans) ?? plans[0];
  // Setting state during render makes React render again at once. The check for undefined stops
  // this from looping and from overwriting the user's choice; while no plans are loaded, nothing
  // is set.
  if (selectedId === undefined && defaultPlan) selectPlan(defaultPlan.id);

  // Falls back to the first plan if the chosen id is no longer in the list.
  const chosenPlan = plans.find(({ id }) => id === selectedId) ?? plans[0];
  const activation = useSubscriptionActivatePlan(chosenPlan);

  return {
    plans,
    chosenPlan,
    selectPlan,
    activation,
    confirm() {
      if (!chosenPlan) return;
      onClose();
      activation.handleActivatePlan();
    },
    openLanding() {
      onClose();
      navigation.navigate('Subscription');
    },
  };
}
