import { AppButton, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { getOrderTitle } from '../order/getOrderTitle';
import { PaymentStatusOrderContent } from './PaymentStatusOrderContent';
import { useOrderDetails } from './useOrderDetails';

export function OrderDetailsScreen({ route: { params } }: ScreenProps<'OrderDetails'>) {
  const orderId = params?.orderId;
  const details = useOrderDetails(orderId);
  const styles = useStyledTheme(createOrderDetailsScreenStyles);

  return (
    <>
      <ScreenHeader
        title={getOrderTitle(orderId)}
        onBackPress={details.goBack}
        rightElement={
          details.isRepayOffered && (
            <AppButton
              title={t('profile.retryPayment')}
              inProgress={details.isRepaying}
              onPress={details.repay}
            />
          )
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        <PaymentStatusOrderContent
          state={details.state}
          showStartLearning={details.isPaid}
          coursePage={details.isPaid ? 'ProductAccess' : 'ProductInfo'}
        />
      </ScrollView>
    </>
  );
}

const createOrderDetailsScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, padding: spacing.sds_16 },
  });
