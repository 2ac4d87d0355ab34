import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { PaymentPicture } from '../payment-result/PaymentPicture';
import { SubscriptionResultPage } from './SubscriptionResultPage';

export function SubscriptionPaymentFailedScreen() {
  const navigation = useAppNavigation();
  return (
    <SubscriptionResultPage
      picture={<PaymentPicture verdict="unpaid" size={100} />}
      title={t('subscription.paymentFailedTitle')}
      description={t('subscription.paymentFailedDescription')}
    >
      <AppButton
        title={t('subscription.retryPayment')}
        size="large"
        width="full"
        iconRight="arrow-rotate-right"
        onPress={() => navigation.popTo('Subscription')}
      />
    </SubscriptionResultPage>
  );
}
