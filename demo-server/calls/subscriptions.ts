/*
 * Offers subscription plans, checks coupons for them and sells them. A purchase goes from plan to
 * discount to order, and an order that is not paid at once is finished at the gateway; the verify
 * call then tells whether it was. Coupon checking and purchase compute the discount in the same
 * way, so the price shown matches the price charged.
 */
import { type CallTable, refused, signedIn } from '../call';
import { couponDiscount, isCoupon } from '../coupons';
import { libraryOf } from '../library';
import { findOrder, gatewayOf, placeOrder } from '../orders';
import { findPlan, plans, SUBSCRIBED_ALREADY } from '../subscriptions';

export const subscriptionCalls: CallTable = {
  'GET v1/subscription/plans': () => ({ data: plans }),

  'GET v1/subscription/status': signedIn(({ account }) => ({
    data: libraryOf(account).subscription ?? { is_active: false },
  })),

  'POST v1/subscription/coupon/validate': signedIn(({ body }) => {
    const plan = findPlan(body.plan_id);
    if (!plan || !isCoupon(body.coupon_code)) return refused('کد تخفیف معتبر نیست.');
    // The discount is 10 percent: a plan of 500,000 gives 50,000 off and a final price of 450,000.
    const discount_amount = couponDiscount(body.coupon_code, plan.price);
    return {
      data: {
        valid: true,
        discount_amount,
        final_price: plan.price - discount_amount,
        coupon_code: body.coupon_code,
      },
    };
  }),

  'POST v1/subscription/purchase': signedIn(({ body, account }) => {
    const plan = findPlan(body.plan_id);
    if (!plan) return refused('این اشتراک دیگر فروخته نمی‌شود.');
    if (libraryOf(account).subscription?.is_active) return refused(SUBSCRIBED_ALREADY);
    // A missing or wrong coupon counts as 0 here and does not stop the purchase.
    const discount = couponDiscount(body.coupon_code, plan.price);
    const order = placeOrder(
      account,
      { kind: 'subscription', planId: plan.id },
      { amount: plan.price - discount, discount },
    );
    // An order can be paid as soon as it is placed; its reply then has an id and no url, so there
    // is no gateway to visit.
    return {
      data:
        order.status === 'pay'
          ? { id: order.id, order_id: order.id }
          : { order_id: order.id, url: gatewayOf(order) },
    };
  }),

  'GET v1/subscription/verify': signedIn(({ query, account }) => {
    const order = findOrder(query.order_id);
    // findOrder is not told the account, so ownership is checked here. An unknown order, another
    // account's or one for something else gives status false.
    const isOwnPlan = order?.accountId === account.id && order.purchase.kind === 'subscription';
    return { status: isOwnPlan && order.status === 'pay' };
  }),
};
