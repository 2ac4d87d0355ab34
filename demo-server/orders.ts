import { toJalaali } from 'jalaali-js';
import type { Order } from '../src/core/records/Order';
import { type Account, accounts } from './accounts';
import { cartOf } from './carts';
import { findProduct } from './data/products';
import { dateText } from './dateText';
import { libraryOf } from './library';
import { addCredit } from './profiles';
import { remember } from './state';
import { activatePlan } from './subscriptions';

/** What an order buys: courses, a subscription plan, or credit for the wallet. */
export type Purchase =
  | { kind: 'courses'; productIds: number[] }
  | { kind: 'subscription'; planId: number }
  | { kind: 'credit' };

interface Amounts {
  /** Through the bank, in toman. */
  amount: number;
  credit_amount?: number;
  discount?: number;
}

export interface PlacedOrder extends Amounts {
  id: number;
  accountId: number;
  purchase: Purchase;
  status: 'pay' | 'pending' | 'cancel';
  created_at: string;
}

const STATUS_TITLES = { pay: 'موفق', pending: 'در انتظار پرداخت', cancel: 'ناموفق' };

const saras = (
  id: number,
  status: PlacedOrder['status'],
  daysAgo: number,
  productIds: number[],
  amounts: Amounts,
): PlacedOrder => ({
  id,
  accountId: 1,
  purchase: { kind: 'courses', productIds },
  status,
  created_at: dateText(-24 * daysAgo),
  ...amounts,
});

const orders = remember(() => [
  saras(48_101, 'pay', 210, [1001, 1021], { amount: 640_000, discount: 160_000 }),
  saras(48_257, 'cancel', 64, [1006], { amount: 420_000 }),
  saras(48_320, 'pay', 60, [1014, 1046, 1037], { amount: 580_000, credit_amount: 120_000 }),
  saras(48_406, 'pending', 1, [1023], { amount: 390_000 }),
]);

/** An account's orders, the newest first. */
export const ordersOf = (account: Account) =>
  orders.value.filter(({ accountId }) => accountId === account.id).toReversed();

export const findOrder = (id: unknown) => orders.value.find((order) => order.id === Number(id));

/** An order with nothing left to pay is settled at once. */
export function placeOrder(account: Account, purchase: Purchase, amounts: Amounts): PlacedOrder {
  const order: PlacedOrder = {
    id: (orders.value.at(-1)?.id ?? 0) + 7,
    accountId: account.id,
    purchase,
    status: 'pending',
    created_at: dateText(0),
    ...amounts,
  };
  orders.value.push(order);
  if (order.amount === 0) settleOrder(order, true);
  return order;
}

/** Hands over what was paid for. A second word on a paid order changes nothing. */
export function settleOrder(order: PlacedOrder, isPaid: boolean) {
  const account = accounts.value.find(({ id }) => id === order.accountId);
  if (!account || order.status === 'pay') return;
  order.status = isPaid ? 'pay' : 'cancel';
  if (!isPaid) return;

  const { purchase } = order;
  if (order.credit_amount) addCredit(account, -order.credit_amount);
  if (purchase.kind === 'credit') addCredit(account, order.amount);
  if (purchase.kind === 'subscription') activatePlan(account, purchase.planId);
  if (purchase.kind === 'courses') {
    const library = libraryOf(account);
    const cart = cartOf(account);
    library.owned = [...new Set([...purchase.productIds, ...library.owned])];
    cart.ids = cart.ids.filter((id) => !purchase.productIds.includes(id));
    cart.coupon = '';
  }
}

/** Where an order is paid. */
export const gatewayOf = ({ id }: PlacedOrder) => `/gateway/${id}`;

const productsOf = ({ purchase }: PlacedOrder) =>
  purchase.kind === 'courses' ? purchase.productIds.flatMap((id) => findProduct(id) ?? []) : [];

/** The order as its owner reads it. */
export function toOrder(order: PlacedOrder): Order {
  const { id, status, created_at, amount, credit_amount = 0, discount = 0 } = order;
  const { jy: year, jm: month, jd: day } = toJalaali(new Date(created_at));
  const products = productsOf(order);
  return {
    id,
    status,
    status_title: STATUS_TITLES[status],
    can_pay: status === 'pending',
    amount,
    credit_amount,
    discount,
    created_at,
    date_time: { date: { jalali: { year, month, day } } },
    products: products.map(({ id, title, png_featured_image }) => ({
      id,
      name: title,
      png_featured_image,
    })),
    items: products.map(({ id, title, price, png_featured_image }) => ({
      id: order.id * 10 + id,
      product_id: id,
      title,
      price,
      png_featured_image,
    })),
    payments:
      status === 'pending'
        ? []
        : [
            {
              id: id * 10,
              status_title: STATUS_TITLES[status],
              is_success: status === 'pay',
              gateway_title: 'درگاه بانکی',
              created_at,
              online_amount: amount,
              credit_amount,
              discount,
              amount: amount + credit_amount,
            },
          ],
  };
}
