import { toJalaali } from 'jalaali-js';
import type { Order, PaymentRecord } from '../src/core/records/Order';
import { type Account, accountWith } from './accounts';
import { cartOf } from './carts';
import { findProducts, isPublished, products } from './data/products';
import { dateText } from './dateText';
import { findById } from './findById';
import { hasAccess, libraryOf } from './library';
import { profileOf } from './profiles';
import { remember } from './state';
import { activatePlan, SUBSCRIBED_ALREADY } from './subscriptions';
import { bookCredit } from './wallet';

/** What an order buys: courses, a subscription plan, or credit for the wallet. */
type Purchase =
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
  /** The bank's answers, the first one first. Old orders have lost theirs. */
  attempts?: { isPaid: boolean; at: string }[];
}

const GATEWAY_TITLE = 'درگاه بانکی';
const STATUS_TITLES = { pay: 'موفق', pending: 'در انتظار پرداخت', cancel: 'ناموفق' };

const priceOf = (productIds: number[]) =>
  findProducts(productIds).reduce((sum, { price }) => sum + price, 0);

/** Costs what its courses do, unless they had another price then. */
const saras = (
  id: number,
  status: PlacedOrder['status'],
  daysAgo: number,
  productIds: number[],
  {
    credit_amount = 0,
    discount = 0,
    amount = priceOf(productIds) - credit_amount - discount,
  }: Partial<Amounts> = {},
  attempts?: PlacedOrder['attempts'],
): PlacedOrder => ({
  id,
  accountId: 1,
  purchase: { kind: 'courses', productIds },
  status,
  created_at: dateText(-24 * daysAgo),
  attempts,
  amount,
  credit_amount,
  discount,
});

const at = (daysAgo: number, isPaid: boolean) => ({ isPaid, at: dateText(-24 * daysAgo) });

/** The platform keeps every try to buy, also those that ended before the bank's page or at it. */
function abandonedOrders(): PlacedOrder[] {
  const forSale = products.filter((product) => isPublished(product) && product.price > 0);
  return Array.from({ length: 36 }, (_, index) => {
    const chosen = forSale.slice(index, index + 1 + (index % 3)).map(({ id }) => id);
    return saras(
      41_002 + 193 * index,
      index % 9 === 8 ? 'pending' : 'cancel',
      900 - 18 * index,
      chosen,
      { discount: index % 4 === 0 ? priceOf(chosen) / 10 : 0 },
    );
  });
}

const orders = remember(() => [
  ...abandonedOrders(),
  saras(47_930, 'pay', 250, [1011], { amount: 0, credit_amount: 130_000 }),
  saras(48_012, 'pay', 230, [1057], { amount: 290_000 }),
  saras(48_101, 'pay', 210, [1001, 1021], { discount: 160_000 }, [
    at(210.01, false),
    at(210, true),
  ]),
  saras(48_257, 'cancel', 64, [1006], {}, [at(64, false)]),
  saras(48_320, 'pay', 60, [1014, 1046, 1037], { credit_amount: 120_000 }, [at(60, true)]),
  saras(48_345, 'cancel', 22, [1006, 1040], {}, [at(22, false)]),
  saras(48_362, 'pending', 9, [1053, 1031, 1023, 1020, 1040]),
  saras(48_390, 'cancel', 3, [1031], { discount: 90_000 }, [at(3, false)]),
  saras(48_406, 'pending', 1, [1023], { discount: 795_000 }),
]);

/** An account's orders, the newest first. */
export const ordersOf = (account: Account) =>
  orders.value.filter(({ accountId }) => accountId === account.id).toReversed();

export const findOrder = (id: unknown) => findById(orders.value, id);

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

/** Why nobody may pay an order any more. */
export function findObstacle({ accountId, status, purchase, credit_amount = 0 }: PlacedOrder) {
  const account = accountWith(accountId);
  if (status === 'pay') return 'این سفارش پیش از این پرداخت شده است.';
  if (productsOf(purchase).some((product) => hasAccess(account, product))) {
    return 'آموزشی از این سفارش برای شما باز است و نیازی به پرداخت ندارد.';
  }
  if (purchase.kind === 'subscription' && libraryOf(account).subscription?.is_active) {
    return SUBSCRIBED_ALREADY;
  }
  // It was promised to this order, and spent on another one.
  if (credit_amount > Number(profileOf(account).balance)) {
    return 'اعتبار کیف پول شما برای این سفارش کافی نیست.';
  }
}

/** Hands over what was paid for, if the money may be taken. A second word on a paid order changes nothing. */
export function settleOrder(order: PlacedOrder, isAccepted: boolean) {
  if (order.status === 'pay') return;
  const account = accountWith(order.accountId);
  const isPaid = isAccepted && !findObstacle(order);
  order.status = isPaid ? 'pay' : 'cancel';
  order.attempts = [...(order.attempts ?? []), at(0, isPaid)];
  if (!isPaid) return;

  const { purchase } = order;
  if (order.credit_amount) {
    bookCredit(account, -order.credit_amount, { type: 'برداشت از کیف پول', order_id: order.id });
  }
  if (purchase.kind === 'credit') {
    bookCredit(account, order.amount, {
      type: 'افزایش اعتبار',
      payment_method: GATEWAY_TITLE,
      tracking_code: `${order.id}${order.amount}`,
      order_id: order.id,
    });
  }
  if (purchase.kind === 'subscription') activatePlan(account, purchase.planId);
  if (purchase.kind === 'courses') {
    const library = libraryOf(account);
    library.owned = [...new Set([...purchase.productIds, ...library.owned])];
    cartOf(account).coupon = '';
  }
}

/** Where an order is paid. */
export const gatewayOf = ({ id }: PlacedOrder) => `/gateway/${id}`;

const productsOf = (purchase: Purchase) =>
  purchase.kind === 'courses' ? findProducts(purchase.productIds) : [];

const toPaymentRecord = (
  { id, amount, credit_amount, discount }: PlacedOrder,
  { isPaid, at: created_at }: { isPaid: boolean; at: string },
  place: number,
): PaymentRecord => ({
  id: id * 10 + place,
  status_title: STATUS_TITLES[isPaid ? 'pay' : 'cancel'],
  is_success: isPaid,
  gateway_title: GATEWAY_TITLE,
  created_at,
  discount,
  amount,
  ...(isPaid && { online_amount: amount, credit_amount }),
});

/** What only an order of credit tells. Once it is paid it has no status. */
const toTopUp = ({ accountId, status, amount }: PlacedOrder): Partial<Order> => ({
  status: status === 'pay' ? undefined : status,
  buy_credit_amount: amount,
  total_balance: Number(profileOf(accountWith(accountId)).balance),
});

/** The order as its owner reads it. */
export function toOrder(order: PlacedOrder): Order {
  const { id, status, created_at, amount, credit_amount = 0, discount = 0 } = order;
  const { jy: year, jm: month, jd: day } = toJalaali(new Date(created_at));
  const ordered = productsOf(order.purchase);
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
    products: ordered.map(({ id, title, png_featured_image }) => ({
      id,
      name: title,
      image: { png_featured: png_featured_image },
    })),
    items: ordered.map(({ id, title, price, png_featured_image }) => ({
      id: order.id * 10 + id,
      product_id: id,
      title,
      price,
      png_featured_image,
    })),
    payments: order.attempts?.map((attempt, place) => toPaymentRecord(order, attempt, place)),
    ...(order.purchase.kind === 'credit' && toTopUp(order)),
  };
}
