import type { ComponentProps } from 'react';
import { FailurePlaceholder } from '#/widgets/FailurePlaceholder';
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
  state: { order, failure, reload },
  ...courses
}: PaymentStatusOrderContentProps) {
  if (failure) {
    return (
      <FailurePlaceholder failure={failure} onRetryPress={reload} style={{ flexBasis: 'auto' }} />
    );
  }
  if (!order) return <PageSpinner style={{ minHeight: 240 }} />;
  return (
    <>
      <OrderSummaryCard order={order} />
      {order.items?.map((item) => (
        <OrderDetailProductItem key={item.id} item={item} {...courses} />
      ))}
    </>
  );
}
