import { orderApi } from '#/core/api/orderApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { type HttpError, isCanceled } from '#/core/http/HttpError';
import type { Order } from '#/core/records/Order';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import { getOrderKind } from './orderKind';
import { getOrderOutcome } from './orderOutcome';

type Payment = Parameters<typeof orderApi.validateOrder>[0];

/**
 * Has the platform check a payment, and brings its order with what became of it. It may refuse to look at
 * a payment twice, when its first answer was lost, or tell little of it: then the order itself is asked
 * for. Where that reply is lost and the check didn't say how the payment ended, nobody knows.
 */
export async function checkPayment(
  payment: Payment,
  /** Told ahead where only the rest of the order is still to come. */
  onPaid?: () => void,
): Promise<ApiResponse<{ data: Order }>> {
  const check = orderApi.validateOrder(payment).fetchInBackground();
  const { status, data } = (await check.catch(passOverRefusal)) ?? {};
  // Some servers write an empty list in place of an order that they don't show.
  const checked = status && Object.keys(data ?? {}).length > 0 ? data : undefined;
  const outcome = checked && getOrderOutcome(checked);
  if (checked && outcome && getOrderKind(checked)) return check;
  // Only a top-up that was made names both, and its result shows nothing else.
  if (payment.status === true && checked?.buy_credit_amount && checked.total_balance) {
    return { status: true, data: { ...checked, status: 'pay' } };
  }
  if (outcome === 'paid') onPaid?.();

  const reply = await orderApi
    .order(payment.id)
    .fetchInBackground()
    // What the check has told stands without it.
    .catch((failure) => (outcome && !isCanceled(failure) ? undefined : passOverRefusal(failure)));
  if (!checked) {
    if (!reply?.status) return check;
    // An order that doesn't say what became of it proves nothing, and takes nothing back.
    return reply.data && getOrderOutcome(reply.data) ? reply : { status: true };
  }
  const later = reply?.data;
  const order: Order = { ...later, ...withoutGaps(checked) };
  const isPaid =
    // The bank's word may come between the two replies, and is never taken back.
    [outcome, later && getOrderOutcome(later)].includes('paid') ||
    // A payment that was accepted is made, unless the order says otherwise.
    (payment.status === true && !getOrderOutcome(order));
  // The title may be that of the other reply.
  if (isPaid) Object.assign(order, { status: 'pay', status_title: undefined });
  return { status: true, data: order };
}

function passOverRefusal(failure: HttpError): undefined {
  if (!isFinalRefusal(failure)) throw failure;
}

const withoutGaps = (order: Order) =>
  Object.fromEntries(
    Object.entries(order).filter(([, value]) => value !== undefined && value !== ''),
  ) as Order;
