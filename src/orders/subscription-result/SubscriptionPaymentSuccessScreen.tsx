import { useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { SubscriptionDetailsSheet } from '#/plans/activation/SubscriptionDetailsSheet';
import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/AppButton';
import { DoubleDiamondPicture } from './DoubleDiamondPicture';
import { SubscriptionPaymentFailedScreen } from './SubscriptionPaymentFailedScreen';
import { SubscriptionResultPage } from './SubscriptionResultPage';
import { useSubscriptionConfirmation } from './useSubscriptionConfirmation';

interface SubscriptionPaymentSuccessScreenProps {
  id?: number;
  orderId?: number;
  planTitle?: string;
}

export function SubscriptionPaymentSuccessScreen({
  id,
  orderId,
  planTitle,
}: SubscriptionPaymentSuccessScreenProps) {
  const navigation = useAppNavigation();
  // The plan is open only to who paid for it, who may have been signed out at the bank.
  useSignInGuard();
  const { verified, verifying, isRefused } = useSubscriptionConfirmation(id, orderId);
  const [isDetailsVisible, setIsDetailsVisible] = useState(false);
  const startLearning = () => navigation.popTo('MainStack', { screen: 'Home' });

  if (isRefused) return <SubscriptionPaymentFailedScreen />;
  return (
    <>
      <SubscriptionResultPage
        picture={<DoubleDiamondPicture />}
        title={
          planTitle
            ? t('subscription.paymentSuccessTitle', { plan: planTitle })
            : t('subscription.paymentSuccessTitleGeneric')
        }
        description={orderId ? t('subscription.paymentSuccessOrderNumber', { orderId }) : ''}
      >
        <AppButton
          title={t('subscription.searchAndStartLearning')}
          size="large"
          width="full"
          iconRight="magnifying-glass"
          onPress={startLearning}
        />
        <AppButton
          title={t('subscription.subscriptionDetails')}
          size="large"
          width="full"
          variant="outline"
          disabled={!verified}
          inProgress={verifying}
          onPress={() => setIsDetailsVisible(true)}
        />
      </SubscriptionResultPage>
      <SubscriptionDetailsSheet
        visible={isDetailsVisible}
        planTitleFallback={planTitle}
        onClose={() => setIsDetailsVisible(false)}
        onSearchPress={() => {
          setIsDetailsVisible(false);
          startLearning();
        }}
      />
    </>
  );
}
