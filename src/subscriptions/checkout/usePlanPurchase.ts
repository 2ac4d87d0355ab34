import { subscriptionApi } from '#/core/api/subscriptionApi';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { PaymentMethod } from '#/core/records/PaymentMethod';
import type { SubscriptionCoupon } from '#/core/records/SubscriptionCoupon';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { withApplicationMark } from '#/payment/withApplicationMark';
import { setPendingSubscriptionPlanTitle } from '#/plans/pendingPlanTitle';
import { t } from '#/texts/t';

/** Buys a plan: at the bank or, when nothing is left to pay, at once. */
export function usePlanPurchase() {
  const { openUrl } = useOpenUrl();
  const { fetchSubscriptionStatus } = useAuth();
  const navigation = useAppNavigation();

  return useAction(
    async (
      { id: plan_id, title: planTitle = '' }: SubscriptionPlan,
      method: PaymentMethod,
      coupon: SubscriptionCoupon | undefined,
    ) => {
      // It may have been bought elsewhere since the page was opened, which shows it by now.
      const subscription = await whileInView(fetchSubscriptionStatus());
      if (subscription?.is_active) {
        // At the bottom lies the sheet with the plan.
        showInfoMessage(t('subscription.isActiveAlready'), { position: 'top' });
        return;
      }

      const reply = await subscriptionApi
        .purchase({
          plan_id,
          gateway: method === PaymentMethod.SNAP_PAY ? 'snappay' : 'auto',
          platform: 'application',
          ...(coupon?.valid && coupon.coupon_code && { coupon_code: coupon.coupon_code }),
        })
        .fetch()
        .catch(async (failure) => {
          // Whoever left before the answer, or never got it, may have the plan all the same.
          const subscription = await fetchSubscriptionStatus();
          if (!subscription?.is_active) throw failure;
        });
      // The page shows the plan by now.
      if (!reply) return;
      const { status, message, data } = reply;

      if (status && data?.url) {
        // The way back from the bank doesn't name the plan.
        setPendingSubscriptionPlanTitle(planTitle);
        await whileInView(openUrl(withApplicationMark(data.url)));
        navigation.goBack();
      } else if (status && data?.order_id) {
        const { id, order_id } = data;
        const type = 'subscription';
        navigation.replace('PaymentStatus', { id, order_id, status: 'true', type, planTitle });
      } else {
        throw new Error(message);
      }
    },
  );
}
