import { orderApi } from '#/core/api/orderApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { HttpError } from '#/core/http/HttpError';
import type { Order } from '#/core/records/Order';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import { completeOrder } from './completeOrder';
import { getOrderOutcome } from './orderOutcome';

type Payment = Parameters<typeof orderApi.validateOrder>[0];

/**
 * Has the platform check a payment, and brings its order with what became of it. It may refuse to look at
 * a payment twice, when its first answer was lost, or not say how it ended: then the order itself is asked
 * for. Where either reply is lost, so is the answer.
 */
export async function checkPayment(payment: Payment): Promise<ApiResponse<{ data: Order }>> {
  const check = orderApi.validateOrder(payment).fetchInBackground();
  const { status, data } = (await check.catch(passOverRefusal)) ?? {};
  // Some servers write an empty list in place of an order that they don't show.
  const checked = status && Object.keys(data ?? {}).length > 0 ? data : undefined;
  if (checked && getOrderOutcome(checked)) return check;

  const reply = await orderApi.order(payment.id).fetchInBackground().catch(passOverRefusal);
  if (!checked) {
    if (!reply?.status) return check;
    // An order that doesn't say what became of it proves nothing, and takes nothing back.
    return reply.data && getOrderOutcome(reply.data) ? reply : { status: true };
  }
  const order = completeOrder(checked, reply?.data);
  // A payment that was accepted is made, unless the order says otherwise.
  if (payment.status === true && !getOrderOutcome(order)) order.status = 'pay';
  return { status: true, data: order };
}

function passOverRefusal(failure: HttpError): undefined {
  if (!isFinalRefusal(failure)) throw failure;
}
