import { subscriptionApi } from '#/core/api/subscriptionApi';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { useAuth } from '#/core/auth/useAuth';
import type { HttpError } from '#/core/http/HttpError';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { PaymentMethod } from '#/core/records/PaymentMethod';
import type { SubscriptionCoupon } from '#/core/records/SubscriptionCoupon';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { withApplicationMark } from '#/payment/withApplicationMark';
import { setPendingSubscriptionPlanTitle } from '#/plans/pendingPlanTitle';
import { t } from '#/texts/t';

/** It may have been bought elsewhere since the page was opened. While nobody can tell, no other is sold. */
async function hasSubscription(): Promise<boolean> {
  try {
    const { data } = await subscriptionApi.status().fetch();
    return data?.is_active === true;
  } catch (failure) {
    if (isWorthRetrying(failure as HttpError)) throw failure;
    return false;
  }
}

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
      if (await hasSubscription()) {
        // The page shows it then.
        fetchSubscriptionStatus();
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
