import { Hono } from 'hono';
import { html } from 'hono/html';
import { findOrder, type PlacedOrder, settleOrder, toOrder } from './orders';

const toman = (amount: number) => `${amount.toLocaleString('fa-IR')} تومان`;

const page = (title: string, content: unknown) => html`<!doctype html>
  <html lang="fa" dir="rtl">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        body { margin: 0; padding: 32px 24px; background: #f4f6f8; color: #1d2939; font: 16px/1.9 system-ui, sans-serif; }
        main { max-width: 360px; margin: auto; padding: 24px; border-radius: 16px; background: #fff; text-align: center; }
        h1 { margin: 0 0 8px; font-size: 18px; }
        strong { display: block; margin: 16px 0 24px; font-size: 24px; }
        li { display: flex; justify-content: space-between; gap: 16px; text-align: right; }
        li span:last-child { white-space: nowrap; }
        ul { margin: 0; padding: 0; list-style: none; }
        button { width: 100%; margin-top: 12px; padding: 12px; border: 0; border-radius: 8px; background: #12805c; color: #fff; font: inherit; }
        button[value='false'] { background: none; color: #b42318; }
      </style>
    </head>
    <body>
      <main>${content}</main>
    </body>
  </html>`;

/** The link that brings the payer back into the app. */
function returnPath({ id, purchase }: PlacedOrder, isPaid: boolean): string {
  if (purchase.kind === 'credit') return `/my-account/buy/credit?order_id=${id}&status=${isPaid}`;
  const type = purchase.kind === 'subscription' ? `&type=subscription&order_id=${id}` : '';
  return `/orders?id=${id}&status=${isPaid}&transaction_id=${id}${type}`;
}

/** The bank's pages: the payer decides how the payment ends. */
export const gateway = new Hono()
  .get('/:id', (context) => {
    const order = findOrder(context.req.param('id'));
    if (!order) return context.notFound();
    return context.html(
      page(
        'درگاه پرداخت نمایشی',
        html`<h1>درگاه پرداخت نمایشی</h1>
          سفارش ${order.id.toLocaleString('fa-IR', { useGrouping: false })}
          <strong>${toman(order.amount)}</strong>
          <form method="post">
            <button name="paid" value="true">پرداخت</button>
            <button name="paid" value="false">انصراف</button>
          </form>`,
      ),
    );
  })
  .post('/:id', async (context) => {
    const order = findOrder(context.req.param('id'));
    if (!order) return context.notFound();
    const { paid } = await context.req.parseBody();
    settleOrder(order, paid === 'true');
    return context.redirect(returnPath(order, paid === 'true'), 303);
  })
  .get('/:id/invoice', (context) => {
    const order = findOrder(context.req.param('id'));
    if (!order) return context.notFound();
    const { items = [], discount = 0, amount = 0, credit_amount = 0 } = toOrder(order);
    const line = (name: string, price: number) =>
      html`<li><span>${name}</span><span>${toman(price)}</span></li>`;
    return context.html(
      page(
        'فاکتور رسمی',
        html`<h1>فاکتور رسمی</h1>
          <ul>
            ${items.map(({ title, price }) => line(title ?? '', price ?? 0))}
            ${line('تخفیف', discount)} ${line('پرداختی', amount + credit_amount)}
          </ul>`,
      ),
    );
  });
