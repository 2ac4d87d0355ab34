import { http } from '#/core/http/http';
import type { SubscriptionCoupon } from '#/core/records/SubscriptionCoupon';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import type { SubscriptionStatus } from '#/core/records/SubscriptionStatus';

interface SubscriptionPurchase {
  plan_id: number;
  /** "snappay" pays by instalments. */
  gateway: 'auto' | 'snappay';
  platform: 'application';
  /** Only one that the server found valid. */
  coupon_code?: string;
}

/** Plans that open the platform's courses for a time. */
export const subscriptionApi = {
  plans: () => http.get<{ data: SubscriptionPlan[] }>({ url: 'v1/subscription/plans' }),
  status: () => http.get<{ data: SubscriptionStatus }>({ url: 'v1/subscription/status' }),
  validateCoupon: (data: { coupon_code: string; plan_id: number }) =>
    http.post<{ data: SubscriptionCoupon }>({ url: 'v1/subscription/coupon/validate', data }),
  /** Answers with the gateway's address, or with the order alone when there is nothing to pay. */
  purchase: (data: SubscriptionPurchase) =>
    http.post<{ data: { url?: string; id?: number; order_id?: number } }>({
      url: 'v1/subscription/purchase',
      data,
    }),
  verify: (params: { id: number | string; order_id: number | string; status: string }) =>
    http.get({ url: 'v1/subscription/verify', params }),
};
