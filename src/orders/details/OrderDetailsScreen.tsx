/*
 * Puts one order, named by the route, into the common order page. The hook supplies the order's
 * state and decides whether paying again is offered; this component only passes its answers on. A
 * paid order gets start buttons and links to `ProductAccess`. Any other, including one that is
 * still loading, counts as unpaid and links to `ProductInfo`.
 */
import { AppButton } from 'design-system';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { OrderPage } from '../order/OrderPage';
import { PaymentStatusOrderContent } from './PaymentStatusOrderContent';
import { useOrderDetails } from './useOrderDetails';

export function OrderDetailsScreen({ route }: ScreenProps<'OrderDetails'>) {
  const { orderId } = route.params;
  const details = useOrderDetails(orderId);

  return (
    <OrderPage
      orderId={orderId}
      headerAction={
        details.isRepayOffered && (
          <AppButton
            title={t('profile.retryPayment')}
            inProgress={details.isRepaying}
            onPress={details.repay}
          />
        )
      }
      onBackPress={details.goBack}
    >
      <PaymentStatusOrderContent
        state={details.state}
        showStartLearning={details.isPaid}
        coursePage={details.isPaid ? 'ProductAccess' : 'ProductInfo'}
      />
    </OrderPage>
  );
}
