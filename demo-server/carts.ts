import type { Account } from './accounts';
import { couponDiscount } from './coupons';
import { findProduct } from './data/products';
import type { CheckoutFinancial, Product } from './data/records';
import { hasAccess } from './library';
import { profileOf } from './profiles';
import { rememberEach } from './state';

interface Cart {
  ids: number[];
  coupon: string;
}

const carts = rememberEach((): Cart => ({ ids: [], coupon: '' }));
const GUEST = { id: 0 };

/** Whoever signs in takes along what they chose as a guest. What they have by now is no more for sale. */
export function cartOf(account: Account | null): Cart {
  const guests = carts(GUEST);
  if (!account) return guests;
  const cart = carts(account);
  const chosen = new Set([...productsIn(cart), ...productsIn(guests)]);
  cart.ids = [...chosen].filter((one) => !hasAccess(account, one)).map(({ id }) => id);
  guests.ids = [];
  return cart;
}

export const productsIn = ({ ids }: Cart): Product[] => ids.flatMap((id) => findProduct(id) ?? []);

const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);

/** What a cart costs and saves, in toman. */
export function amountsOf(cart: Cart, account: Account): CheckoutFinancial {
  const products = productsIn(cart);
  const original_amount = sum(products.map(({ price }) => price));
  const onSale = sum(
    products.map(({ price, sorv_festival }) => sorv_festival?.total_price ?? price),
  );
  const coupon_amount = couponDiscount(cart.coupon, onSale);
  const balance = Number(profileOf(account).balance);
  return {
    original_amount,
    order_discount: original_amount - onSale + coupon_amount,
    coupon_amount,
    coupon_code: cart.coupon,
    coupon_description: cart.coupon && '۱۰ درصد تخفیف روی همه آموزش‌ها',
    amount: onSale - coupon_amount,
    balance,
    total_balance: balance,
  };
}
