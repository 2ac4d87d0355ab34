/*
 * Joins the sign-in check, the subscription status, the plan, its coupon, the payment method and
 * the purchase into one object for the checkout screen. The accepted coupon and the selected plan
 * give the amount that usePaymentMethod works with, and the same two go to the purchase when the
 * button is pressed.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { useAuth } from '#/core/auth/useAuth';
import { useIsSubscriber } from '#/core/auth/useIsSubscriber';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAwaited } from '#/core/requests/useAwaited';
import { useLatestCallback } from '#/core/useLatestCallback';
import { usePaymentMethod } from '#/payment/usePaymentMethod';
import { awaitSubscription } from './awaitSubscription';
import { getPayableAmount } from './coupon';
import { usePlanPurchase } from './usePlanPurchase';
import { useSubscriptionCoupon } from './useSubscriptionCoupon';

/** Everything that the checkout of a plan does. */
export function useSubscriptionCheckout(planId: number) {
  const { isLoggedIn, isSubscriptionStatusLoading, fetchSubscriptionStatus } = useAuth();
  const navigation = useAppNavigation();

  // Replaces the checkout instead of pushing Login over it, so going back from Login doesn't land
  // here and ask again. The plan id goes along in the params.
  const askToSignIn = useLatestCallback(() =>
    navigation.replace('AuthStack', { screen: 'Login', params: { subscriptionPlanId: planId } }),
  );
  useFocusEffect(
    useCallback(() => {
      if (!isLoggedIn) askToSignIn();
    }, [isLoggedIn, askToSignIn]),
  );

  // A plan may be bought on the web site, or paid for without a way back from the bank.
  useEffect(() => {
    if (!isLoggedIn) return;
    // Asks for the status unless a request for it is already running.
    if (!isSubscriptionStatusLoading) fetchSubscriptionStatus();
    // Has no cleanup on leaving: the listener outlives the screen until a subscription is active,
    // another token is stored or a later call takes its place.
    awaitSubscription(fetchSubscriptionStatus);
  }, []);
  const isSubscriber = useIsSubscriber();
  // Keeps the sheet hidden while another screen has the focus, even though this one may still be
  // mounted below it.
  const isFocused = useIsFocused();

  const [selectedPlan, request] = useAwaited(
    isLoggedIn ? subscriptionApi.plans() : null,
    ({ data }) => data?.find(({ id }) => id === planId),
  );
  const coupon = useSubscriptionCoupon(planId);
  const { appliedCoupon } = coupon;
  // Undefined until a plan is known. For a plan of 900 it is 900, and 700 once a coupon takes off
  // 200 without naming a final price.
  const method = usePaymentMethod(
    isLoggedIn && selectedPlan ? getPayableAmount(selectedPlan, appliedCoupon) : undefined,
  );
  const purchase = usePlanPurchase();

  return {
    /** Has no use for another plan, and is shown the present one. */
    isSubscriber,
    subscriptionDetails: {
      visible: isSubscriber && isFocused,
      onClose: navigation.goBack,
      onSearchPress: () => navigation.navigate('MainStack', { screen: 'Home' }),
    },
    selectedPlan,
    request,
    coupon,
    method,
    /** Nobody pays before it is known what for. */
    paying: purchase.isRunning || coupon.codeLoading || method.isChoiceAwaited,
    // Does nothing before the plan is there. The plan, method and coupon are those of the current
    // render, the same that the page shows.
    handlePaymentPress() {
      if (selectedPlan) {
        purchase.run(selectedPlan, method.selectedPaymentMethod, appliedCoupon);
      }
    },
    openPrivacyPolicy: () => navigation.navigate('SubscriptionPrivacyPolicy'),
  };
}
