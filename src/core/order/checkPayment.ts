import { orderApi } from '#/core/api/orderApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { type HttpError, isCanceled } from '#/core/http/HttpError';
import type { Order } from '#/core/records/Order';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import { getOrderKind } from './orderKind';
import { getOrderOutcome } from './orderOutcome';

type Payment = Parameters<typeof orderApi.validateOrder>[0];

/**
 * Has the platform check a payment, and brings its order. It may refuse to look at one twice, when its
 * first answer was lost, or tell little of it: then the order itself is asked for.
 */
export async function checkPayment(payment: Payment): Promise<ApiResponse<{ data: Order }>> {
  const check = orderApi.validateOrder(payment).fetchInBackground();
  const { status, data } = (await check.catch(passOverRefusal)) ?? {};
  // Some servers write an empty list in place of an order that they don't show.
  const checked = status && Object.keys(data ?? {}).length > 0 ? data : undefined;
  if (checked && getOrderKind(checked) && tellsOutcome(checked)) return check;

  const reply = await orderApi
    .order(payment.id)
    .fetchInBackground()
    // What was checked stands without it.
    .catch((failure) => (checked && !isCanceled(failure) ? undefined : passOverRefusal(failure)));
  if (!checked) {
    if (!reply?.status) return check;
    // An order that doesn't say what became of it proves nothing, and takes nothing back.
    return reply.data && tellsOutcome(reply.data) ? reply : { status: true };
  }
  const order: Order = { ...reply?.data, ...withoutGaps(checked) };
  // What was accepted stands, also where the order doesn't say so.
  if (!tellsOutcome(order)) order.status = payment.status === true ? 'pay' : 'pending';
  return { status: true, data: order };
}

function passOverRefusal(failure: HttpError): undefined {
  if (!isFinalRefusal(failure)) throw failure;
}

const tellsOutcome = (order: Order) =>
  order.status !== undefined || getOrderOutcome(order) !== 'unknown';

const withoutGaps = (order: Order) =>
  Object.fromEntries(Object.entries(order).filter(([, value]) => value !== undefined)) as Order;
