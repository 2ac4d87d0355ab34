/*
 * Answers the calls from filling a cart to placing an order, plus the payment service's one call.
 * The cart, profile and library of the account are looked up anew in each call and changed in
 * place, so a later call sees what an earlier one did. Guests may fill a cart and get
 * recommendations, while coupons, checkout and payment need an account. What a buyer can put right
 * is mostly refused with a message under HTTP 200.
 */
import { type CallTable, existing, Refusal, refused, signedIn } from '../call';
import { amountsOf, cartOf } from '../carts';
import { isCoupon } from '../coupons';
import { toCartProduct, toProductCard } from '../data/productCards';
import { findProduct, isPublished, products } from '../data/products';
import { hasAccess, libraryOf } from '../library';
import { secondsToResend, sendCode, withCode } from '../oneTimeCode';
import { gatewayOf, placeOrder } from '../orders';
import { profileOf } from '../profiles';

export const cartCalls: CallTable = {
  'GET v1/cart': ({ account }) => ({
    data: { products: cartOf(account).products.map(toCartProduct) },
  }),

  'POST v1/cart/add/:id': ({ params, account }) => {
    const product = existing(findProduct(params.id), 'آموزش');
    if (!isPublished(product)) return refused('این آموزش هنوز منتشر نشده است.');
    // Covers more than purchases: whoever can already open the course, by subscription for
    // example, can't put it in the cart.
    if (hasAccess(account, product)) return refused('این آموزش برای شما باز است.');
    const cart = cartOf(account);
    // Adding a course twice leaves it in the cart once and still answers with success.
    if (!cart.products.includes(product)) cart.products.push(product);
    return {
      message: 'به سبد خرید شما اضافه شد.',
      data: { products: cart.products.map(toCartProduct) },
    };
  },

  'POST v1/cart/remove/:id': ({ params, account }) => {
    const cart = cartOf(account);
    // The id in the path is text and has to become a number before the strict comparison. Removing
    // what isn't in the cart changes nothing and is no error.
    cart.products = cart.products.filter(({ id }) => id !== Number(params.id));
    return { message: 'از سبد خرید شما حذف شد.' };
  },

  'GET v1/cart/coupon/validate': signedIn(({ query, account }) => {
    if (!isCoupon(query.coupon_code)) return refused('کد تخفیف معتبر نیست.');
    // A cart holds one coupon, so a new code takes the place of the last. The amounts are worked
    // out from it on each request and not stored here.
    cartOf(account).coupon = query.coupon_code ?? '';
    return { message: 'کد تخفیف اعمال شد.' };
  }),

  'GET v1/cart/coupon/delete': signedIn(({ account }) => {
    // Clears whichever coupon the cart has; the code in the query isn't looked at.
    cartOf(account).coupon = '';
    return { message: 'کد تخفیف حذف شد.' };
  }),

  'GET v1/checkout': signedIn(({ account }) => {
    const cart = cartOf(account);
    const { first_name, last_name, mobile, is_mobile_confirm, address, zip_code } =
      profileOf(account);
    return {
      data: {
        user: {
          first_name,
          last_name,
          billing_phone: mobile,
          is_mobile_confirmed: is_mobile_confirm === 1,
          is_mobile_optional: false,
          address,
          zip_code,
        },
        financial: amountsOf(cart, account),
        products: cart.products.map(toCartProduct),
        exist_auxiliary_product: cart.products.some((one) => one.has_auxiliary_product),
      },
    };
  }),

  'GET v1/checkout/recommend': ({ query, account }) => {
    const { products: chosen } = cartOf(account);
    const { owned } = libraryOf(account);
    // Leaves out what is unpublished, free, already in the cart or already bought, so that each
    // suggestion can be added and costs something.
    const others = products.filter(
      (one) =>
        isPublished(one) && one.price > 0 && !chosen.includes(one) && !owned.includes(one.id),
    );
    return {
      products: others
        .slice(0, Number(query.count ?? 8))
        .map((product) => toProductCard(product, account)),
    };
  },

  'POST v1/checkout/credentials': signedIn(({ body, account }) => {
    const profile = profileOf(account);
    // A number typed without its leading zero gets it: 9121234567 becomes 09121234567. One that
    // starts with 0 stays as it is, and a missing one falls back to the profile's.
    const mobile = String(body.mobile ?? profile.mobile).replace(/^9/, '09');
    if (!/^09\d{9}$/.test(mobile)) return refused('شماره همراه درست نیست.');
    // A new number loses the confirmation of the old one, even when the code can't be sent yet.
    if (mobile !== profile.mobile) Object.assign(profile, { mobile, is_mobile_confirm: 0 });
    const secondsLeft = secondsToResend(mobile);
    // While the last code is too recent no new one is sent. The 422 carries the same data as a
    // success, so the app can still show the seconds that remain.
    if (secondsLeft) {
      const message = 'کد تأیید پیش‌تر برای شما پیامک شده است.';
      const data = { mobile: { status: true, remain_time: secondsLeft, mobile, message } };
      throw new Refusal(422, message, { data });
    }
    return { data: { mobile: { status: true, remain_time: sendCode(mobile), mobile } } };
  }),

  'POST v1/checkout/otp/validate': signedIn(({ body, account }) =>
    withCode(body.code, () => {
      // Set inside the callback, so that withCode decides whether the number gets confirmed.
      profileOf(account).is_mobile_confirm = 1;
      return { message: 'شماره همراه شما تأیید شد.' };
    }),
  ),

  'POST v1/checkout/pay': signedIn(({ body, account }) => {
    const cart = cartOf(account);
    if (cart.products.length === 0) return refused('سبد خرید شما خالی است.');
    const { amount, balance, order_discount: discount } = amountsOf(cart, account);
    // Credit never exceeds the price: with 1,390,000 to pay and a balance of 200,000, 200,000
    // comes from credit and the order's amount is 1,190,000. A balance above the price leaves 0 to
    // pay.
    const credit_amount = body.use_credit ? Math.min(amount, balance) : 0;
    const order = placeOrder(
      account,
      { kind: 'courses', productIds: cart.products.map(({ id }) => id) },
      { amount: amount - credit_amount, credit_amount, discount },
    );
    // An order that is already paid when placed needs neither a bank nor a store, so the reply has
    // only its id.
    if (order.status === 'pay') return { order_id: order.id };
    // The editions of the app stores pay through the store's own billing and never ask for instalments.
    return 'use_SnapPay' in body
      ? { order_id: order.id, url: gatewayOf(order) }
      : { order_id: order.id, info: { sku: `order-${order.amount}`, token: `t${order.id}` } };
  }),

  'GET v1/ap/direct/status': signedIn(() => ({ data: { contractRemainingAmount: 0 } })),
  'POST v1/ap/direct/contract': signedIn(() => refused('این روش پرداخت در دسترس نیست.')),
  'GET v1/wallet/get/getBalance': signedIn(() => ({ data: { balance: 0 } })),
};

/** The payment service's calls, on an address of its own. */
export const paymentCalls: CallTable = {
  'POST payment/check-eligibility': ({ body }) => ({
    data: {
      eligible: Number(body.amount) > 0,
      title_message: 'پرداخت در ۴ قسط ماهانه',
      description: 'بدون کارمزد و بدون نیاز به ضامن',
    },
  }),
};
