/*
 * Switches between an entry field and a read-only view of the coupon, depending on whether the
 * order's figures contain a coupon amount. The typed code, the messages and the requests belong to
 * the coupon hook, whose whole result arrives as props; only the folding is kept here.
 */
import { AppInput, AppText, Icon, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import type { CheckoutFinancial } from '#/core/records/CheckoutDetail';
import { createPaymentScreenStyles } from '#/payment/createPaymentScreenStyles';
import { t } from '#/texts/t';
import type { useCoupon } from '../useCoupon';

/**
 * Derived from the hook, so a change to what it returns shows up here as a type error.
 */
interface DiscountSectionProps extends ReturnType<typeof useCoupon> {
  financial: Partial<CheckoutFinancial>;
}

/** Takes a coupon, or shows the one that counts. */
export function DiscountSection(props: DiscountSectionProps) {
  // Read once, when the section mounts: a code that is already typed is not hidden behind a closed
  // fold.
  const [isUnfolded, setIsUnfolded] = useState(props.codeValue !== '');
  const styles = useStyledTheme(createPaymentScreenStyles);
  // The server's amount decides, not the typed code. An amount of 0 counts as no coupon.
  const isApplied = Boolean(props.financial.coupon_amount);
  // An applied coupon keeps the section open whatever the fold says.
  const isOpen = isUnfolded || isApplied;

  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsUnfolded(!isUnfolded)}
        style={styles.row}
      >
        <View style={styles.title}>
          <Icon name="Discount1" size={24} color="tertiary" />
          <AppText variant="Title_sm">{t('cart.haveDiscountCode')}</AppText>
        </View>
        <Icon name={isOpen ? 'ArrowUp2' : 'ArrowDown2'} size={20} color="tertiary" />
      </Pressable>
      {isApplied ? <AppliedCoupon {...props} /> : isOpen && <CouponField {...props} />}
    </>
  );
}

/**
 * A refusal without a text of its own, or with an empty one, gets the general message; without an
 * error the field gets undefined.
 */
const getRefusal = ({ isErr, message }: DiscountSectionProps['couponMessage']) =>
  isErr ? message || t('cart.failedCouponMessage') : undefined;

function AppliedCoupon({
  financial,
  codeValue,
  couponMessage,
  codeLoading,
  onRemoveDiscount,
}: DiscountSectionProps) {
  // Prefers the server's code, which is there even if nothing was typed on this device.
  const code = financial.coupon_code || codeValue;
  return (
    <AppInput
      value={code}
      readOnly
      aria-label={t('cart.couponDiscount')}
      errorMessage={getRefusal(couponMessage)}
      successMessage={
        financial.coupon_description || couponMessage.message || t('cart.successCouponMessage')
      }
      buttonProps={{
        iconLeft: 'IconlyCloseRemove',
        accessibilityLabel: t('common.clear'),
        variant: 'neutral',
        appearance: 'text',
        inProgress: codeLoading,
        // Passes the code along, because the typed value may be empty or differ from the applied
        // one.
        onPress: () => onRemoveDiscount(code),
      }}
    />
  );
}

/**
 * The keyboard's submit key bypasses the disabled button, so an empty code is held back there a
 * second time.
 */
const CouponField = ({
  codeValue,
  couponMessage,
  codeLoading,
  onCodeChange,
  onApplyDiscount,
}: DiscountSectionProps) => (
  <AppInput
    value={codeValue}
    onChangeText={onCodeChange}
    onSubmitEditing={() => codeValue && onApplyDiscount()}
    isCode
    placeholder={t('cart.discountCodePlaceholder')}
    errorMessage={getRefusal(couponMessage)}
    buttonProps={{
      title: t('cart.applyDiscountCode'),
      disabled: !codeValue,
      inProgress: codeLoading,
      onPress: onApplyDiscount,
    }}
  />
);
