/*
 * Chooses between the waiting view and the order itself. The state is split into the order and the
 * rest of the request, which matters only as long as there is no order. Then the summary card
 * comes first, followed by the courses, to which the course props go unchanged.
 */
import type { ComponentProps } from 'react';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { PageSpinner } from '#/widgets/PageSpinner';
import type { OrderState } from '../order/useOrder';
import { OrderDetailProductItem } from './OrderDetailProductItem';
import { OrderSummaryCard } from './OrderSummaryCard';

interface PaymentStatusOrderContentProps
  extends Pick<ComponentProps<typeof OrderDetailProductItem>, 'showStartLearning' | 'coursePage'> {
  state: OrderState;
}

/** An order with its courses, a spinner until it is there, or why it isn't. */
export function PaymentStatusOrderContent({
  state: { order, ...request },
  ...courses
}: PaymentStatusOrderContentProps) {
  if (!order) {
    // `isLoading` stands before the spread, so that a value of that name in the request overrides
    // it.
    return (
      <AwaitedContent
        isLoading
        {...request}
        loader={<PageSpinner style={{ minHeight: 240 }} />}
        style={{ flexBasis: 'auto' }}
      />
    );
  }
  return (
    <>
      <OrderSummaryCard order={order} />
      {order.items?.map((item) => (
        <OrderDetailProductItem key={item.id} item={item} {...courses} />
      ))}
    </>
  );
}
