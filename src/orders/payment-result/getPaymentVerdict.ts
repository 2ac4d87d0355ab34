import { getOrderOutcome } from '#/core/order/orderOutcome';
import type { Order } from '#/core/records/Order';

export type Verdict = 'paid' | 'unpaid' | 'unknown';

/** Whether the link that brought the payer back, or the page before, says that the order is paid. */
export const saysPaid = (status: unknown) =>
  status === 'true' || String(status).toLowerCase() === 'success';

/**
 * What may be told of a payment. Any page can open a link, so a paid order is the server's to confirm;
 * and whoever has paid is never told otherwise, for fear that they pay twice.
 */
export function getPaymentVerdict(isSaidPaid: boolean, order: Order | null): Verdict {
  const outcome = order ? (getOrderOutcome(order) ?? 'unknown') : 'pending';
  if (outcome === 'cancelled') return 'unpaid';
  // The bank may have told the payer first.
  if (outcome === 'pending') return isSaidPaid ? 'unknown' : 'unpaid';
  return outcome;
}
