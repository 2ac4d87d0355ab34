import { AppButton, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { IS_CAFEBAZAAR, IS_MYKET } from '#/core/http/editions';
import { t } from '#/texts/t';
import { PaymentStatusOrderContent } from '../details/PaymentStatusOrderContent';
import { PaymentPicture } from './PaymentPicture';
import { PaymentResultPage } from './PaymentResultPage';
import { PaymentVerdict } from './PaymentVerdict';
import type { PaymentResult } from './usePaymentResult';

export function PaymentFailedScreen({ result }: { result: PaymentResult }) {
  const { state, isRepaying, openCourse } = result;
  const styles = useStyledTheme(createPaymentFailedScreenStyles);
  return (
    <PaymentResultPage result={result}>
      <PaymentVerdict
        picture={<PaymentPicture isPaid={false} />}
        title={t('cart.paymentFailed')}
        description={t('cart.paymentFailedDescription')}
      />
      <View style={styles.actions}>
        {!IS_CAFEBAZAAR && !IS_MYKET && (
          <AppButton
            title={t('profile.retryPayment')}
            size="xlg"
            width="full"
            iconRight="Refreshright"
            disabled={state.failure !== undefined}
            inProgress={isRepaying || !(state.order || state.failure)}
            onPress={result.repay}
          />
        )}
        <AppButton
          title={t('profile.contactSupport')}
          size="xlg"
          width="full"
          appearance="text"
          iconRight="Call"
          onPress={result.openSupport}
        />
      </View>
      <PaymentStatusOrderContent state={state} onCoursePress={openCourse} />
    </PaymentResultPage>
  );
}

const createPaymentFailedScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ actions: { gap: spacing.sds_8, marginBottom: spacing.sds_16 } });
