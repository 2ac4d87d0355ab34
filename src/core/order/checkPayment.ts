import { orderApi } from '#/core/api/orderApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { type HttpError, isCanceled } from '#/core/http/HttpError';
import type { Order } from '#/core/records/Order';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import { getOrderKind } from './orderKind';
import { getOrderOutcome } from './orderOutcome';

type Payment = Parameters<typeof orderApi.validateOrder>[0];
type OrderReply = ApiResponse<{ data: Order }>;

/**
 * Has the platform check a payment, and brings its order with what became of it. It may refuse to look at
 * a payment twice, when its first answer was lost, or tell little of it: then the order itself is asked
 * for. Where that reply is lost and the check didn't say how the payment ended, nobody knows.
 */
export async function checkPayment(
  payment: Payment,
  /** Told ahead where only the rest of the order is still to come. */
  onPaid?: () => void,
): Promise<OrderReply> {
  const check = orderApi.validateOrder(payment).fetchInBackground();
  const { status, data: checked } = (await check.catch(passOverRefusal)) ?? {};
  // Some servers write an empty list in place of an order that they don't show.
  if (!status || !checked || Object.keys(checked).length === 0) {
    return (await askForOrder(payment.id)) ?? check;
  }

  const outcome = getOrderOutcome(checked);
  if (outcome && getOrderKind(checked)) return check;
  // Only a top-up that was made names both, and its result shows nothing else.
  if (payment.status === true && checked.buy_credit_amount && checked.total_balance) {
    return asPaid(checked);
  }
  if (outcome === 'paid') onPaid?.();

  const reply = await orderApi
    .order(payment.id)
    .fetchInBackground()
    // What the check has told stands without it.
    .catch((failure) => (outcome && !isCanceled(failure) ? undefined : passOverRefusal(failure)));
  const later = reply?.data;
  const order: Order = { ...later, ...withoutGaps(checked) };
  const isPaid =
    // The bank's word may come between the two replies, and is never taken back.
    outcome === 'paid' ||
    (later && getOrderOutcome(later) === 'paid') ||
    // A payment that was accepted is made, unless the order says otherwise.
    (payment.status === true && !getOrderOutcome(order));
  return isPaid ? asPaid(order) : { status: true, data: order };
}

/** What the order says where the check brought none; nothing where it isn't shown either. */
async function askForOrder(id: Payment['id']): Promise<OrderReply | undefined> {
  const reply = await orderApi.order(id).fetchInBackground().catch(passOverRefusal);
  if (!reply?.status) return;
  // An order that doesn't say what became of it proves nothing, and takes nothing back.
  return reply.data && getOrderOutcome(reply.data) ? reply : { status: true };
}

function passOverRefusal(failure: HttpError): undefined {
  if (!isFinalRefusal(failure)) throw failure;
}

/** Without its title, which may be that of a reply that said otherwise. */
const asPaid = (order: Order): OrderReply => ({
  status: true,
  data: { ...order, status: 'pay', status_title: undefined },
});

const withoutGaps = (order: Order) =>
  Object.fromEntries(
    Object.entries(order).filter(([, value]) => value !== undefined && value !== ''),
  ) as Order;
