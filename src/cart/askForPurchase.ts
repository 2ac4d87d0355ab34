import { orderApi } from '#/core/api/orderApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { HttpError } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { getOrderOutcome, type OrderOutcome } from '#/core/order/orderOutcome';
import type { Order } from '#/core/records/Order';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import { unseal } from '#/platform/secrets';
import type { UnconfirmedPurchase } from './unconfirmedPurchases';

type Reply = Partial<ApiResponse<{ data: Order }>>;

interface Answer {
  outcome: OrderOutcome | 'notFound';
  order?: Order;
}

const UNANSWERED: Answer = { outcome: 'unknown' };
const answerWith = (order: Order): Answer => ({ outcome: getOrderOutcome(order), order });

/** The platform's word; null while it has none: it failed, wasn't reached, or wants a new sign-in. */
const ask = (call: RequestHandle<{ data: Order }>): Promise<Reply | null> =>
  call.fetchInBackground().catch((failure: HttpError) => {
    // Somebody else is signed in by now.
    if (failure.canceled) throw failure;
    return isFinalRefusal(failure) ? {} : null;
  });

/** Proves a store's purchase to the platform, and tells what became of its order. */
export async function askForPurchase({ orderId: id, token }: UnconfirmedPurchase): Promise<Answer> {
  const proof = unseal(token);
  // The store's own list may bring it back.
  if (!proof) return UNANSWERED;
  const validation = await ask(orderApi.validateOrder({ id, status: true, purchase_token: proof }));
  if (!validation) return UNANSWERED;
  if (validation.status && validation.data) return answerWith(validation.data);

  // It may refuse to look at a purchase twice, and its first answer may have been lost. An answer
  // without the order proves nothing, and the buyer has no other proof.
  const reply = await ask(orderApi.order(id));
  if (!reply || (reply.status && !reply.data)) return UNANSWERED;
  return reply.data ? answerWith(reply.data) : { outcome: 'notFound' };
}
