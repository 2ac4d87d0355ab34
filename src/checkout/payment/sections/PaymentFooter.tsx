/*
 * Hands the amount and the button's state to the shared total bar, and titles the button by
 * whether anything is left to pay.
 */
import { t } from '#/texts/t';
import { TotalBar } from '../../TotalBar';

interface PaymentFooterProps {
  /**
   * Never negative as the checkout computes it, so comparing with 0 is enough to spot a free
   * order.
   */
  amount: number;
  isBusy: boolean;
  disabled: boolean;
  onPaymentPress: () => void;
}

export const PaymentFooter = ({ amount, isBusy, disabled, onPaymentPress }: PaymentFooterProps) => (
  <TotalBar
    amount={amount}
    primaryButton={{
      title: t(amount === 0 ? 'cart.registerOrderAndLearn' : 'cart.confirmAndPay'),
      inProgress: isBusy,
      disabled,
      onPress: onPaymentPress,
    }}
  />
);
