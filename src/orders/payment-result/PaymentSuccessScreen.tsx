import { getOrderKind } from '#/core/order/orderKind';
import { t } from '#/texts/t';
import { PaymentStatusOrderContent } from '../details/PaymentStatusOrderContent';
import { InvoiceSheets } from '../invoice/InvoiceSheets';
import { PaymentPicture } from './PaymentPicture';
import { PaymentVerdict } from './PaymentVerdict';
import type { PaymentResult } from './usePaymentResult';

export function PaymentSuccessScreen({ result }: { result: PaymentResult }) {
  const { state, invoice } = result;
  const hasCourses = state.order !== null && getOrderKind(state.order) === 'courses';
  return (
    <>
      <PaymentVerdict
        picture={<PaymentPicture verdict="paid" />}
        title={t('cart.paymentSuccess')}
        description={hasCourses ? t('cart.paymentSuccessLearningDescription') : ''}
      />
      <PaymentStatusOrderContent state={state} showStartLearning />
      <InvoiceSheets invoice={invoice} />
    </>
  );
}
