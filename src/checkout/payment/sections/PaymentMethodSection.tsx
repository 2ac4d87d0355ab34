/*
 * Offers the ways to pay what the wallet does not cover. An app store edition shows a single fixed
 * card, as there is nothing to choose; elsewhere the bank comes first and instalments wait behind
 * a fold. The choice itself lives in the payment method hook, so it outlasts this section when the
 * wallet makes it disappear.
 */
import { AppButton, Radio } from 'design-system';
import { type ComponentProps, useState } from 'react';
import { IS_IN_APP_STORE, IS_MYKET } from '#/core/http/editions';
import { PaymentMethod } from '#/core/records/PaymentMethod';
import type { usePaymentMethod } from '#/payment/usePaymentMethod';
import { t } from '#/texts/t';
import { PaymentTypeCard } from '#/widgets/PaymentTypeCard';

type PaymentMethodSectionProps = ReturnType<typeof usePaymentMethod>;

/** Who takes the money: the bank, a lender, or the app store that sells this edition. */
export const PaymentMethodSection = (props: PaymentMethodSectionProps) =>
  IS_IN_APP_STORE ? <StoreCard /> : <MethodChoice {...props} />;

/**
 * Marked as active without a press handler: it informs, and cannot be deselected.
 */
const StoreCard = () => (
  <MethodCard
    {...(IS_MYKET
      ? {
          image: require('#/assets/images/myket.svg'),
          title: t('cart.myket'),
          description: t('cart.myketInAppBilling'),
        }
      : {
          image: require('#/assets/images/cafebazaar.svg'),
          title: t('cart.cafebazaar'),
          description: t('cart.cafebazaarInAppBilling'),
        })}
    active
  />
);

function MethodChoice({
  selectedPaymentMethod,
  onSelectPaymentMethod,
  snappPayAvailable,
  snappPayLoading,
  snappPayResult,
}: PaymentMethodSectionProps) {
  // Starts open when instalments are already chosen, so that after a remount the selected card is
  // not hidden.
  const [isUnfolded, setIsUnfolded] = useState(selectedPaymentMethod === PaymentMethod.SNAP_PAY);
  // Not usable while the answer is pending, either, so the card cannot be pressed too early.
  const isSnappPayUsable = snappPayAvailable && !snappPayLoading;
  // Loading comes first; the lender's own description counts only when instalments are available.
  const snappPayDescription = snappPayLoading
    ? t('common.loading')
    : (snappPayAvailable && snappPayResult?.description) || t('cart.snappPayNotAvailable');

  // The instalment card is active only if it is both chosen and usable, so a choice that is no
  // longer possible does not look selected.
  return (
    <>
      <MethodCard
        icon="BankCardinformation1"
        title={t('common.onlinePayment')}
        description={t('cart.paymentGateway')}
        active={selectedPaymentMethod === PaymentMethod.SORVENDA}
        onPress={() => onSelectPaymentMethod(PaymentMethod.SORVENDA)}
      />
      <AppButton
        title={t('cart.otherPaymentMethods')}
        variant="neutral"
        appearance="textAction"
        iconRight={isUnfolded ? 'ArrowUp2' : 'ArrowDown2'}
        onPress={() => setIsUnfolded(!isUnfolded)}
        style={{ alignSelf: 'flex-end' }}
      />
      {isUnfolded && (
        <MethodCard
          image={require('#/assets/images/snapppay.svg')}
          title={snappPayResult?.title_message || t('cart.snappPayInstallment')}
          description={snappPayDescription}
          disabled={!isSnappPayUsable}
          active={isSnappPayUsable && selectedPaymentMethod === PaymentMethod.SNAP_PAY}
          onPress={() => onSelectPaymentMethod(PaymentMethod.SNAP_PAY)}
        />
      )}
    </>
  );
}

/**
 * The left side is taken out of the props because the card below fills it itself.
 */
type MethodCardProps = Omit<ComponentProps<typeof PaymentTypeCard>, 'leftComponent'>;

/**
 * The radio repeats the card's state and handler, so a press on either does the same, and it
 * carries the title as its label for screen readers.
 */
const MethodCard = (props: MethodCardProps) => (
  <PaymentTypeCard
    {...props}
    leftComponent={() => (
      <Radio
        size="large"
        accessibilityLabel={props.title}
        selected={props.active}
        disabled={props.disabled}
        onPress={props.onPress}
      />
    )}
  />
);
