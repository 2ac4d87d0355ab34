import type { Order } from '#/core/records/Order';
import { PageSpinner } from '#/widgets/PageSpinner';
import { OrderDetailProductItem } from './OrderDetailProductItem';
import { OrderSummaryCard } from './OrderSummaryCard';

interface PaymentStatusOrderContentProps {
  order: Order | null;
  showStartLearning?: boolean;
  onCoursePress: (productId: number) => void;
}

/** An order with its courses, or a spinner until it is there. */
export function PaymentStatusOrderContent({
  order,
  showStartLearning,
  onCoursePress,
}: PaymentStatusOrderContentProps) {
  if (!order) return <PageSpinner style={{ minHeight: 240 }} />;
  return (
    <>
      <OrderSummaryCard order={order} />
      {order.items?.map((item) => (
        <OrderDetailProductItem
          key={item.id}
          item={item}
          showStartLearning={showStartLearning}
          onPress={onCoursePress}
        />
      ))}
    </>
  );
}
