import { useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { SubscriptionDetailsSheet } from '#/plans/activation/SubscriptionDetailsSheet';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { DoubleDiamondPicture } from './DoubleDiamondPicture';
import { SubscriptionResultPage } from './SubscriptionResultPage';

interface SubscriptionPaymentSuccessScreenProps {
  isVerified: boolean;
  orderId?: number;
  planTitle?: string;
}

export function SubscriptionPaymentSuccessScreen({
  isVerified,
  orderId,
  planTitle,
}: SubscriptionPaymentSuccessScreenProps) {
  const navigation = useAppNavigation();
  const [isDetailsVisible, setIsDetailsVisible] = useState(false);
  const startLearning = () => navigation.popTo('MainStack', { screen: 'Home' });

  return (
    <>
      <SubscriptionResultPage
        verdict={{
          picture: <DoubleDiamondPicture />,
          title: planTitle
            ? t('subscription.paymentSuccessTitle', { plan: planTitle })
            : t('subscription.paymentSuccessTitleGeneric'),
          description: orderId ? t('subscription.paymentSuccessOrderNumber', { orderId }) : '',
        }}
      >
        <WideButton
          title={t('subscription.searchAndStartLearning')}
          iconRight="magnifying-glass"
          onPress={startLearning}
        />
        <WideButton
          title={t('subscription.subscriptionDetails')}
          variant="outline"
          disabled={!isVerified}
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
