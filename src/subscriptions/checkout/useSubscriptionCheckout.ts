import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAwaited } from '#/core/requests/useAwaited';
import { useLatestCallback } from '#/core/useLatestCallback';
import { usePaymentMethod } from '#/payment/usePaymentMethod';
import { getPayableAmount } from './coupon';
import { usePlanPurchase } from './usePlanPurchase';
import { useSubscriptionCoupon } from './useSubscriptionCoupon';

/** So long nobody may pay who might have a subscription. */
const LONGEST_WAIT = 3000;

/** Everything that the checkout of a plan does. */
export function useSubscriptionCheckout(planId: number) {
  const { isLoggedIn, isSubscriptionActive, isSubscriptionStatusLoading, fetchSubscriptionStatus } =
    useAuth();
  const navigation = useAppNavigation();

  const askToSignIn = useLatestCallback(() =>
    navigation.replace('AuthStack', { screen: 'Login', params: { subscriptionPlanId: planId } }),
  );
  useFocusEffect(
    useCallback(() => {
      if (!isLoggedIn) askToSignIn();
    }, [isLoggedIn, askToSignIn]),
  );

  // The bank may have been paid for a plan without a way back to the app.
  useEffect(() => {
    if (isLoggedIn && !isSubscriptionStatusLoading) fetchSubscriptionStatus();
  }, []);
  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsPatient(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  // Once seen it counts, also while the sheet asks for it anew.
  const [isSubscriber, setIsSubscriber] = useState(isSubscriptionActive);
  if (isSubscriptionActive && !isSubscriber) setIsSubscriber(true);
  const isFocused = useIsFocused();

  const [selectedPlan, request] = useAwaited(
    isLoggedIn ? subscriptionApi.plans() : null,
    ({ data }) => data?.find(({ id }) => id === planId),
  );
  const coupon = useSubscriptionCoupon(planId);
  const { appliedCoupon } = coupon;
  const method = usePaymentMethod(
    isLoggedIn && selectedPlan ? getPayableAmount(selectedPlan, appliedCoupon) : undefined,
  );
  const purchase = usePlanPurchase();

  return {
    /** Has no use for another plan, and is shown the present one. */
    isSubscriber,
    subscriptionDetails: {
      visible: isSubscriber && isFocused,
      onClose() {
        if (isFocused) navigation.goBack();
      },
      onSearchPress: () => navigation.navigate('MainStack', { screen: 'Home' }),
    },
    selectedPlan,
    request,
    coupon,
    method,
    /** Nobody pays before it is known what for, and whether they have a subscription. */
    paying:
      purchase.isRunning ||
      (isSubscriptionStatusLoading && isPatient) ||
      coupon.codeLoading ||
      method.isChoiceAwaited,
    handlePaymentPress() {
      if (selectedPlan) {
        purchase.run(selectedPlan, method.selectedPaymentMethod, appliedCoupon);
      }
    },
    openPrivacyPolicy: () => navigation.navigate('SubscriptionPrivacyPolicy'),
  };
}
