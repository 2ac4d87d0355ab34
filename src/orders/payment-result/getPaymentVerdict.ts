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
  const status = order?.status;
  if (status === 'pay') return 'paid';
  // The bank may have told the payer first, and a status that is new to the app may mean anything.
  const isOpen = status === undefined || status === 'pending';
  if (status === 'cancel' || (isOpen && !isSaidPaid)) return 'unpaid';
  // An order of wallet credit has no status; that it was validated, and what for, says enough.
  const amount = order?.buy_credit_amount ?? order?.amount;
  return !status && amount !== undefined ? 'paid' : 'unknown';
}
