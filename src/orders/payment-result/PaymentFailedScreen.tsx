/*
 * Tells the payer that the payment failed, then offers the ways on. The order in the result's
 * state steers the rest: with it come the retry button and the order's contents, without it a way
 * to the list of orders. The app store edition leaves the retry out.
 */
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { PaymentStatusOrderContent } from '../details/PaymentStatusOrderContent';
import { PaymentHelp } from './PaymentHelp';
import { PaymentPicture } from './PaymentPicture';
import { PaymentVerdict } from './PaymentVerdict';
import type { PaymentResult } from './usePaymentResult';

/**
 * PaymentHelp shows the retry button only to someone who is signed in; anyone else gets the way to
 * sign in there.
 */
export function PaymentFailedScreen({ result }: { result: PaymentResult }) {
  const { state, isRepaying } = result;
  /** Without a number nobody can be asked for one. */
  const hasOrder = state.order !== null;
  return (
    <>
      <PaymentVerdict
        picture={<PaymentPicture verdict="unpaid" />}
        title={t('cart.paymentFailed')}
        description={t('cart.paymentFailedDescription')}
      />
      <PaymentHelp withOrders={!hasOrder}>
        {!IS_IN_APP_STORE && hasOrder && (
          <WideButton
            title={t('profile.retryPayment')}
            size="xlg"
            iconRight="Refreshright"
            inProgress={isRepaying}
            onPress={result.repay}
          />
        )}
      </PaymentHelp>
      {hasOrder && <PaymentStatusOrderContent state={state} />}
    </>
  );
}
