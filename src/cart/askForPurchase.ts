import { orderApi } from '#/core/api/orderApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { HttpError } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import type { Order } from '#/core/records/Order';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import type { UnconfirmedPurchase } from './unconfirmedPurchases';

type Reply = Partial<ApiResponse<{ data: Order }>>;

/** The platform's word; null while it has none: it failed, wasn't reached, or wants a new sign-in. */
const ask = (call: RequestHandle<{ data: Order }>): Promise<Reply | null> =>
  call.fetchInBackground().catch((failure: HttpError) => {
    // Somebody else is signed in by now.
    if (failure.canceled) throw failure;
    return isFinalRefusal(failure) ? {} : null;
  });

/** Proves a store's purchase to the platform, and tells what became of its order. */
export async function askForPurchase({
  orderId: id,
  token,
}: UnconfirmedPurchase): Promise<'paid' | 'unpaid' | 'notFound' | 'open'> {
  const validation = await ask(orderApi.validateOrder({ id, status: true, purchase_token: token }));
  if (!validation || validation.data?.status === 'pending') return 'open';
  if (validation.status && validation.data && validation.data.status !== 'cancel') return 'paid';

  // It may refuse to look at a purchase twice, and its first answer may have been lost. An answer
  // without the order proves nothing, and the buyer has no other proof.
  const order = await ask(orderApi.order(id));
  if (!order || (order.status && !order.data)) return 'open';
  if (!order.data) return 'notFound';
  return order.data.status === 'pay' ? 'paid' : 'unpaid';
}
