import type { HttpError } from '#/core/http/HttpError';
import { checkPayment } from '#/core/order/checkPayment';
import { getOrderOutcome, type OrderOutcome } from '#/core/order/orderOutcome';
import type { Order } from '#/core/records/Order';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import { unseal } from '#/platform/secrets';
import type { UnconfirmedPurchase } from './unconfirmedPurchases';

interface Answer {
  outcome: OrderOutcome | 'notFound';
  order?: Order;
}

const UNANSWERED: Answer = { outcome: 'unknown' };
const NOT_FOUND: Answer = { outcome: 'notFound' };

/** Proves a store's purchase to the platform, and tells what became of its order. */
export async function askForPurchase({ orderId: id, token }: UnconfirmedPurchase): Promise<Answer> {
  const proof = unseal(token);
  // The store's own list may bring it back.
  if (!proof) return UNANSWERED;
  try {
    const { status, data: order } = await checkPayment({ id, status: true, purchase_token: proof });
    if (!status) return NOT_FOUND;
    // An answer without the order proves nothing, and the buyer has no other proof.
    return order ? { outcome: getOrderOutcome(order) ?? 'unknown', order } : UNANSWERED;
  } catch (error) {
    const failure = error as HttpError;
    // Somebody else is signed in by now.
    if (failure.canceled) throw failure;
    return isFinalRefusal(failure) ? NOT_FOUND : UNANSWERED;
  }
}
