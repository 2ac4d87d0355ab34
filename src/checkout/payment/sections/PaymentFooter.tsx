import { StickyButton, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';

interface PaymentFooterProps {
  amount: number;
  isBusy: boolean;
  disabled: boolean;
  onPaymentPress: () => void;
}

export function PaymentFooter({ amount, isBusy, disabled, onPaymentPress }: PaymentFooterProps) {
  const styles = useStyledTheme(createPaymentFooterStyles);
  return (
    <StickyButton
      subtitle={t('cart.priceToPay')}
      title={formatPrice(amount)}
      titleIcon={{ name: 'TomanMedium', size: 22 }}
      primaryButton={{
        title: t(amount === 0 ? 'cart.registerOrderAndLearn' : 'cart.confirmAndPay'),
        inProgress: isBusy,
        disabled,
        onPress: onPaymentPress,
      }}
      containerStyle={styles.footer}
    />
  );
}

const createPaymentFooterStyles = ({ border, color }: Theme) =>
  StyleSheet.create({
    footer: { borderTopWidth: border.border_size_1, borderColor: color.border.default },
  });
