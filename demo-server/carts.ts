/*
 * Keeps a cart for each account and one for guests, and works out what a cart costs. Fetching an
 * account's cart also changes state: it takes over the guest products and drops what the account
 * already has access to.
 */
import type { Account } from './accounts';
import { couponDiscount } from './coupons';
import type { CheckoutFinancial, Product } from './data/records';
import { hasAccess } from './library';
import { profileOf } from './profiles';
import { rememberEach } from './state';

interface Cart {
  products: Product[];
  coupon: string;
}

const carts = rememberEach((): Cart => ({ products: [], coupon: '' }));
const GUEST = { id: 0 };

/** Whoever signs in takes along what they chose as a guest. What they have by now is no more for sale. */
export function cartOf(account: Account | null): Cart {
  const guests = carts(GUEST);
  if (!account) return guests;
  const cart = carts(account);
  // The set compares objects, not ids, so a product is merged once only if both carts hold the
  // same object.
  const chosen = new Set([...cart.products, ...guests.products]);
  cart.products = [...chosen].filter((one) => !hasAccess(account, one));
  // Emptied so that the next account to fetch its cart does not receive them too.
  guests.products = [];
  return cart;
}

const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);

/** What a cart costs and saves, in toman. */
export function amountsOf({ products, coupon }: Cart, account: Account): CheckoutFinancial {
  // A course of 100,000 on sale for 70,000 with the coupon saves 30,000 + 7,000, so order_discount
  // is 37,000 and amount 63,000. The coupon applies to the sale price.
  const original_amount = sum(products.map(({ price }) => price));
  const onSale = sum(
    products.map(({ price, sorv_festival }) => sorv_festival?.total_price ?? price),
  );
  const coupon_amount = couponDiscount(coupon, onSale);
  const balance = Number(profileOf(account).balance);
  return {
    original_amount,
    order_discount: original_amount - onSale + coupon_amount,
    coupon_amount,
    coupon_code: coupon,
    coupon_description: coupon && '۱۰ درصد تخفیف روی همه آموزش‌ها',
    amount: onSale - coupon_amount,
    balance,
    total_balance: balance,
  };
}
