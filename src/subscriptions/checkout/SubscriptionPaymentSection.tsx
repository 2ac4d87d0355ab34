/*
 * Offers the ways to pay for a plan and the button that starts the payment. The chosen method
 * lives in usePaymentMethod: an option reports a press through onSelectPaymentMethod, and the new
 * value comes back as a prop that marks the active card. Online payment is offered in any case,
 * while SnappPay needs snappPayAvailable and an unfolded list. The section doesn't pay by itself
 * but calls onPaymentPress.
 */
import { AppText, useStyledTheme } from 'design-system';
import { type ComponentProps, useState } from 'react';
import { Pressable, View } from 'react-native';
import { PaymentMethod } from '#/core/records/PaymentMethod';
import type { usePaymentMethod } from '#/payment/usePaymentMethod';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { PaymentTypeCard } from '#/widgets/PaymentTypeCard';
import { AppRadio } from './AppRadio';
import { createCheckoutStyles } from './createCheckoutStyles';

/**
 * Built on the return type of usePaymentMethod because the screen spreads that hook's result into
 * the section. Renaming a field in the hook therefore shows up here as a type error.
 */
interface SubscriptionPaymentSectionProps extends ReturnType<typeof usePaymentMethod> {
  /**
   * Broader than a running purchase: the checkout also sets it while a coupon is being checked or
   * the choice of method is awaited.
   */
  paying: boolean;
  onPaymentPress: () => void;
}

/** Who takes the money, and the way there. */
export function SubscriptionPaymentSection({
  paying,
  selectedPaymentMethod,
  onSelectPaymentMethod,
  snappPayAvailable,
  snappPayLoading,
  snappPayResult,
  onPaymentPress,
}: SubscriptionPaymentSectionProps) {
  // Folds and unfolds the SnappPay card and nothing else; selectedPaymentMethod stays as it is
  // when the list is folded.
  const [showOtherPayments, setShowOtherPayments] = useState(false);
  const styles = useStyledTheme(createCheckoutStyles);
  return (
    <View style={styles.card}>
      <MethodOption
        icon="BankCardinformation1"
        title={t('common.onlinePayment')}
        description={t('cart.paymentGateway')}
        active={selectedPaymentMethod === PaymentMethod.SORVENDA}
        onSelect={() => onSelectPaymentMethod(PaymentMethod.SORVENDA)}
      />
      {snappPayAvailable && (
        <Pressable
          role="button"
          aria-expanded={showOtherPayments}
          hitSlop={8}
          onPress={() => setShowOtherPayments(!showOtherPayments)}
          style={styles.title}
        >
          <Icon name={showOtherPayments ? 'chevron-up' : 'chevron-down'} size={14} />
          <AppText variant="Title_sm" color="secondary">
            {t('subscription.otherPaymentMethod')}
          </AppText>
        </Pressable>
      )}
      {snappPayAvailable && showOtherPayments && (
        <MethodOption
          image={require('#/assets/images/snapppay.svg')}
          title={t('subscription.snapPayTitle')}
          description={
            snappPayLoading
              ? t('common.loading')
              : snappPayResult?.description || t('cart.snappPayNotAvailable')
          }
          disabled={snappPayLoading}
          active={selectedPaymentMethod === PaymentMethod.SNAP_PAY}
          onSelect={() => onSelectPaymentMethod(PaymentMethod.SNAP_PAY)}
        />
      )}
      <WideButton
        title={t('subscription.confirmAndPay')}
        inProgress={paying}
        onPress={onPaymentPress}
      />
    </View>
  );
}

/**
 * leftComponent is left out because MethodOption supplies the radio itself, and onPress because a
 * choice is reported through onSelect.
 */
interface MethodOptionProps
  extends Omit<ComponentProps<typeof PaymentTypeCard>, 'leftComponent' | 'onPress'> {
  onSelect: () => void;
}

/**
 * Each option is a radio list with one entry, whose key 'method' is selected when the card is
 * active and undefined otherwise. The radios know nothing of each other: that one at most is on
 * follows from the parent comparing one selectedPaymentMethod with a different constant for each.
 * The visible label is empty as the card shows the title, so the title is passed as the
 * accessibility label.
 */
const MethodOption = ({ onSelect, ...card }: MethodOptionProps) => (
  <PaymentTypeCard
    {...card}
    leftComponent={() => (
      <AppRadio
        data={[{ key: 'method', label: '', accessibilityLabel: card.title }]}
        selected={card.active ? 'method' : undefined}
        disabled={card.disabled}
        onChange={onSelect}
      />
    )}
  />
);
