/*
 * Answers the calls about an account's orders: listing, showing, settling, repaying and cancelling
 * them, joining free or coming courses, and the official invoice. Handlers that need a single
 * order look it up through orderOf, within the signed-in account's own orders. The invoice steps
 * share one remembered record per account, whose two flags turn from 0 to 1 and travel with the
 * order that is shown or validated.
 */
import type { Account } from '../accounts';
import { takePurchase } from '../appStore';
import { type CallTable, existing, refused, signedIn } from '../call';
import { findProduct, isPublished } from '../data/products';
import { findById } from '../findById';
import { libraryOf } from '../library';
import { SECONDS_TO_RESEND, withCode } from '../oneTimeCode';
import { findObstacle, gatewayOf, ordersOf, settleOrder, toOrder } from '../orders';
import { pageOf } from '../paging';
import { rememberEach } from '../state';

/** What the official invoice still needs of an account: 0 is missing. */
const invoiceDataOf = rememberEach((_: Account) => ({ mobile: 0, national_code: 0 }));

/**
 * Searches the account's own orders, so another account's order id is treated like an unknown one.
 * The result goes through existing, which is why callers use the order without a check of their
 * own.
 */
const orderOf = (account: Account, id: unknown) =>
  existing(findById(ordersOf(account), id), 'سفارش');

const history: CallTable[string] = signedIn(({ query, account }) => {
  // An absent order_number becomes an empty text, which is part of any id, so nothing is filtered
  // out; 12 finds the orders 12, 120 and 312.
  const newestFirst = ordersOf(account)
    .filter(({ purchase }) => purchase.kind === 'courses')
    .filter(({ id }) => String(id).includes(query.order_number ?? ''));
  // Reversing comes before paging, so page one starts with the oldest order instead of merely
  // turning one page round.
  const all = query.direction === 'asc' ? newestFirst.toReversed() : newestFirst;
  const { items, pagination } = pageOf(all, query);
  return { data: { orders: items.map(toOrder) }, pagination };
});

export const orderCalls: CallTable = {
  'GET v2/order/user/history': history,
  'GET v1/order/user/history': history,

  'GET v1/order/show/:id': signedIn(({ params, account }) => ({
    data: { ...toOrder(orderOf(account, params.id)), ...invoiceDataOf(account) },
  })),

  'GET v1/order/validate/:id': signedIn(({ params, query, account }) => {
    const order = orderOf(account, params.id);
    // A store has taken the money itself; the gateway has told of its payments already.
    if (takePurchase(query.purchase_token, order.id)) settleOrder(order, true);
    // Converted after settling, so the reply tells the state that the purchase has just given the
    // order.
    return { data: { ...toOrder(order), ...invoiceDataOf(account) } };
  }),

  'POST v1/order/repayment/:id': signedIn(({ params, account }) => {
    const order = orderOf(account, params.id);
    const obstacle = findObstacle(order);
    return obstacle ? refused(obstacle) : { url: gatewayOf(order) };
  }),

  'POST v1/order/cancel/:id': signedIn(({ params, account }) => {
    settleOrder(orderOf(account, params.id), false);
    return { message: 'سفارش لغو شد.' };
  }),

  'POST v1/order/register/:id': signedIn(({ params, account }) => {
    const product = findProduct(params.id);
    // An unknown id and a course with a price get the same refusal; a price of 0 passes.
    if (!product || product.price > 0) return refused('این آموزش رایگان نیست.');
    const library = libraryOf(account);
    // A set keeps the first occurrence: with 5 and 7 owned, registering for 7 gives 7, 5, so the
    // newest leads and nothing is doubled.
    library.owned = [...new Set([product.id, ...library.owned])];
    return { message: 'ثبت‌نام شما انجام شد.' };
  }),

  'POST v1/order/pre-register/:id': signedIn(({ params, account }) => {
    const product = findProduct(params.id);
    if (!product || isPublished(product)) return refused('این آموزش منتشر شده است.');
    const library = libraryOf(account);
    library.awaited = [...new Set([product.id, ...library.awaited])];
    return { message: 'پس از انتشار این آموزش به شما خبر می‌دهیم.' };
  }),

  'POST v1/order/factor': signedIn(({ body, account }) => ({
    data: { url: `${gatewayOf(orderOf(account, body.order_id))}/invoice` },
  })),

  'POST v1/order/factor/submit/mobile': signedIn(() => ({
    message: 'کد تأیید پیامک شد.',
    remain_time: SECONDS_TO_RESEND,
  })),

  'POST v1/order/factor/verify/mobile': signedIn(({ body, account }) =>
    withCode(body.code, () => {
      invoiceDataOf(account).mobile = 1;
      return { message: 'شماره همراه شما تأیید شد.' };
    }),
  ),

  'POST v1/order/factor/nationalCode': signedIn(({ body, account }) => {
    // It comes as it was typed.
    if (!/^[0-9۰-۹]{10}$/.test(String(body.national_code))) return refused('کد ملی درست نیست.');
    // Exactly ten digits lead here, Latin or Persian. The record keeps that a code was given, not
    // the code itself.
    invoiceDataOf(account).national_code = 1;
    return { message: 'کد ملی شما ثبت شد.' };
  }),
};
