/*
 * Decides where a chosen plan leads and holds the visibility of the two sheets that may open
 * instead of a checkout. handleActivatePlan either navigates or sets one of the flags;
 * PlanActivationSheets reads those flags from the returned object.
 */
import { useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';

export type PlanActivation = ReturnType<typeof useSubscriptionActivatePlan>;

/** What follows when a plan is chosen. Whoever uses it mounts `PlanActivationSheets` beside itself. */
export function useSubscriptionActivatePlan(plan: SubscriptionPlan | undefined) {
  const { isLoggedIn, isSubscriptionActive } = useAuth();
  const navigation = useAppNavigation();
  const [subscriptionDetailsVisible, setSubscriptionDetailsVisible] = useState(false);
  const [showActivateModal, setShowActivateModal] = useState(false);
  const closeSubscriptionDetails = () => setSubscriptionDetailsVisible(false);

  return {
    subscriptionDetailsVisible,
    closeSubscriptionDetails,
    showActivateModal,
    setShowActivateModal,
    // The order of the checks matters: a store edition stops at its sheet whether or not the user
    // is logged in, and the active subscription is looked at only after the login check.
    handleActivatePlan() {
      if (!plan) return;
      if (IS_IN_APP_STORE) {
        setShowActivateModal(true);
      } else if (!isLoggedIn) {
        // The plan's id goes along to the login screen, so the choice isn't lost on the way.
        const params = { subscriptionPlanId: plan.id };
        navigation.navigate('AuthStack', { screen: 'Login', params });
      } else if (isSubscriptionActive) {
        setSubscriptionDetailsVisible(true);
      } else {
        navigation.navigate('SubscriptionCheckout', { planId: plan.id });
      }
    },
    onSubscriptionDetailsSearchPress() {
      // Closes the sheet first, since its modal would otherwise stay open over the home screen.
      closeSubscriptionDetails();
      navigation.navigate('MainStack', { screen: 'Home' });
    },
  };
}
