import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { PaymentPicture } from '../payment-result/PaymentPicture';
import { SubscriptionResultPage } from './SubscriptionResultPage';

export function SubscriptionPaymentFailedScreen() {
  const navigation = useAppNavigation();
  return (
    <SubscriptionResultPage
      verdict={{
        picture: <PaymentPicture verdict="unpaid" size={100} />,
        title: t('subscription.paymentFailedTitle'),
        description: t('subscription.paymentFailedDescription'),
      }}
    >
      <WideButton
        title={t('subscription.retryPayment')}
        iconRight="arrow-rotate-right"
        onPress={() => navigation.popTo('Subscription')}
      />
    </SubscriptionResultPage>
  );
}
