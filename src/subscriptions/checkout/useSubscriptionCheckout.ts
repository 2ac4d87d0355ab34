import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { usePaymentMethod } from '#/checkout/payment/usePaymentMethod';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useLatestCallback } from '#/core/useLatestCallback';
import { usePlans } from '../plans/usePlans';
import { getPayableAmount } from './coupon';
import { usePlanPurchase } from './usePlanPurchase';
import { useSubscriptionCoupon } from './useSubscriptionCoupon';

/** Everything that the checkout of a plan does. */
export function useSubscriptionCheckout(planId: number) {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();

  const askToSignIn = useLatestCallback(() =>
    navigation.replace('AuthStack', { screen: 'Login', params: { subscriptionPlanId: planId } }),
  );
  useFocusEffect(
    useCallback(() => {
      if (!isLoggedIn) askToSignIn();
    }, [isLoggedIn, askToSignIn]),
  );

  const selectedPlan = usePlans({ isWanted: isLoggedIn }).find(({ id }) => id === planId);
  const coupon = useSubscriptionCoupon(planId);
  const { appliedCoupon } = coupon;
  const method = usePaymentMethod(
    isLoggedIn && selectedPlan ? getPayableAmount(selectedPlan, appliedCoupon) : null,
  );
  const purchase = usePlanPurchase();

  return {
    selectedPlan,
    coupon,
    method,
    paying: purchase.isRunning,
    handlePaymentPress() {
      if (selectedPlan) {
        purchase.run(selectedPlan, method.selectedPaymentMethod, appliedCoupon);
      }
    },
    openPrivacyPolicy: () => navigation.navigate('SubscriptionPrivacyPolicy'),
  };
}
