import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { PaymentHelp } from './PaymentHelp';
import { PaymentPicture } from './PaymentPicture';
import { PaymentVerdict } from './PaymentVerdict';

interface UnconfirmedPaymentProps {
  /** The platform's own word for it, when it has one. */
  title?: string;
  isChecking?: boolean;
  /** Missing where nobody can be asked. */
  onCheckPress?: () => void;
}

/** Says that the platform has neither confirmed a payment nor refused it. */
export const UnconfirmedPayment = ({
  title,
  isChecking,
  onCheckPress,
}: UnconfirmedPaymentProps) => (
  <>
    <PaymentVerdict
      picture={<PaymentPicture verdict="unknown" />}
      title={title || t('cart.paymentUnconfirmed')}
      description={t('cart.paymentUnconfirmedDescription')}
    />
    <PaymentHelp withOrders>
      {onCheckPress && (
        <WideButton
          title={t('cart.checkPayment')}
          size="xlg"
          iconRight="Refreshright"
          inProgress={isChecking}
          onPress={onCheckPress}
        />
      )}
    </PaymentHelp>
  </>
);
