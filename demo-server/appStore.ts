import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import type { PaidPurchase } from '../src/platform/storeBilling';
import { remember } from './state';

/** What the app stores were paid for and the platform hasn't used up yet. */
const purchases = remember((): (PaidPurchase & { buyer: string })[] => []);

/** Stands in for the app stores, which take every payment. */
export const appStore = new Hono()
  .get('/:buyer', (context) =>
    context.json(purchases.value.filter(({ buyer }) => buyer === context.req.param('buyer'))),
  )
  .post('/:buyer', async (context) => {
    const { buyer } = context.req.param();
    const purchase = { buyer, payload: await context.req.text(), token: randomUUID() };
    purchases.value.push(purchase);
    return context.json(purchase);
  });

/** The platform uses up what was paid for an order; false when the store knows of nothing. */
export function takePurchase(token: unknown, orderId: number): boolean {
  const purchase = purchases.value.find(
    (one) => one.token === token && one.payload.split('-').at(-1) === String(orderId),
  );
  purchases.value = purchases.value.filter((one) => one !== purchase);
  return purchase !== undefined;
}
