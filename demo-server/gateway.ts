/*
 * Plays the bank for one order: a page shows what is due, its form posts the payer's answer, and a
 * redirect leads back into the app. The order itself is held by the orders module, where
 * settleOrder has the last word on whether money may be taken. The way back is therefore built
 * after settling. The invoice stands apart from this flow and reads the order through toOrder.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { htmlPage } from './htmlPage';
import { findObstacle, findOrder, type PlacedOrder, settleOrder, toOrder } from './orders';

const toman = (amount: number) => `${amount.toLocaleString('fa-IR')} تومان`;

/** The link that brings the payer back into the app. */
function returnPath({ id, purchase, status }: PlacedOrder): string {
  // Follows the settled status, not the button pressed: "paid" on an order with an obstacle comes
  // back as status=false, and cancelling one that was paid before comes back as status=true.
  const isPaid = status === 'pay';
  if (purchase.kind === 'credit') return `/my-account/buy/credit?order_id=${id}&status=${isPaid}`;
  const type = purchase.kind === 'subscription' ? 'subscription' : 'course';
  return `/orders?id=${id}&order_id=${id}&status=${isPaid}&transaction_id=${id}&type=${type}`;
}

/** The bank's pages: the payer decides how the payment ends. */
export const gateway = new Hono()
  .get('/:id', (context) => {
    const order = findOrder(context.req.param('id'));
    if (!order) return context.notFound();
    // The obstacle's text takes the place of the pay button, while the one to cancel stays.
    const obstacle = findObstacle(order);
    return context.html(
      htmlPage(
        'درگاه پرداخت نمایشی',
        html`<h1>درگاه پرداخت نمایشی</h1>
          سفارش ${order.id.toLocaleString('fa-IR', { useGrouping: false })}
          <strong>${toman(order.amount)}</strong>
          <form method="post">
            ${obstacle ?? html`<button name="paid" value="true">پرداخت</button>`}
            <button name="paid" value="false">انصراف</button>
          </form>`,
      ),
    );
  })
  .post('/:id', async (context) => {
    const order = findOrder(context.req.param('id'));
    if (!order) return context.notFound();
    const { paid } = await context.req.parseBody();
    // Form values are text, hence the comparison with 'true'; a missing field counts as a refusal.
    settleOrder(order, paid === 'true');
    return context.redirect(returnPath(order), 303);
  })
  .get('/:id/invoice', (context) => {
    const order = findOrder(context.req.param('id'));
    if (!order) return context.notFound();
    // Orders of credit or of a subscription have no items, so their list holds the last two lines
    // alone. Credit counts as paid: order 47930 has amount 0 and credit 130,000, which gives
    // 130,000.
    const { items = [], discount = 0, amount = 0, credit_amount = 0 } = toOrder(order);
    const line = (name: string, price: number) =>
      html`<li><span>${name}</span><span>${toman(price)}</span></li>`;
    return context.html(
      htmlPage(
        'فاکتور رسمی',
        html`<h1>فاکتور رسمی</h1>
          <ul>
            ${items.map(({ title, price }) => line(title ?? '', price ?? 0))}
            ${line('تخفیف', discount)} ${line('پرداختی', amount + credit_amount)}
          </ul>`,
      ),
    );
  });
