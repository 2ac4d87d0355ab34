/*
 * Lets a coupon be typed and applied, or shows its discount with a button that removes it. The
 * card has three looks: a folded row, an input and the applied discount. The coupon, the typed
 * code and the refusal message come in through the props from useSubscriptionCoupon; the section
 * itself keeps just whether it is unfolded.
 */
import { AppText, Icon, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import { MarkedText } from '#/texts/MarkedText';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { Icon as AppIcon } from '#/widgets/older-kit/Icon';
import { Input } from '#/widgets/older-kit/Input';
import { getCouponDiscount } from './coupon';
import { createCheckoutStyles } from './createCheckoutStyles';
import type { useSubscriptionCoupon } from './useSubscriptionCoupon';

/** Takes a coupon, or shows what it takes off. */
export function SubscriptionDiscountSection(props: ReturnType<typeof useSubscriptionCoupon>) {
  // Matters just while no discount is applied: an applied one shows the open card whatever this
  // says.
  const [isUnfolded, setIsUnfolded] = useState(false);
  const styles = useStyledTheme(createCheckoutStyles);
  // A coupon counts as applied here by what it takes off, not by being valid. With { valid: true,
  // discount_amount: 0 } the discount is 0 and isApplied is false, so the input stays; with 200
  // the amount and the remove button take its place.
  const discount = getCouponDiscount(props.appliedCoupon);
  const isApplied = discount > 0;

  if (!isApplied && !isUnfolded) {
    return (
      <Pressable
        role="button"
        aria-expanded={false}
        onPress={() => setIsUnfolded(true)}
        style={[styles.card, styles.row]}
      >
        <SectionTitle text={t('subscription.haveDiscountCode')} />
        <AppIcon name="chevron-down" size={14} />
      </Pressable>
    );
  }
  return (
    <View style={styles.card}>
      <SectionTitle text={t('cart.discountCode')} />
      {isApplied ? (
        <View style={styles.row}>
          <AppText variant="Title_sm" numberOfLines={2} style={styles.shrinking}>
            <MarkedText
              textKey="subscription.couponDiscountAmountOff"
              values={{ amount: formatPrice(discount), toman: t('common.toman') }}
              elements={{
                // The stretch marked as unit in the translated text gets its own variant within
                // the line, so translators can put it wherever their sentence needs it.
                unit: (stretch) => <AppText variant="Headline_xsm">{stretch}</AppText>,
              }}
            />
          </AppText>
          <AppButton
            title={t('subscription.removeCoupon')}
            color="secondary"
            variant="outline"
            inProgress={props.codeLoading}
            onPress={() => {
              // Drops the coupon, the message and the typed code, which makes isApplied false.
              // isUnfolded is still true from when the code was typed, so without the next call an
              // empty input would show instead of the folded row.
              props.onRemoveDiscount();
              setIsUnfolded(false);
            }}
          />
        </View>
      ) : (
        <Input
          mode="outlined"
          isCode
          value={props.codeValue}
          onChangeText={props.onCodeChange}
          onSubmitEditing={props.onApplyDiscount}
          placeholder={t('cart.addDiscountCode')}
          errorMessage={props.couponMessage}
          suffixComponent={
            <AppButton
              title={t('cart.discountCode')}
              color="secondary"
              disabled={!props.codeValue}
              inProgress={props.codeLoading}
              onPress={props.onApplyDiscount}
            />
          }
        />
      )}
    </View>
  );
}

/**
 * Used by the folded row and by the open card, so the heading keeps its looks when the card
 * unfolds.
 */
function SectionTitle({ text }: { text: string }) {
  const styles = useStyledTheme(createCheckoutStyles);
  return (
    <View style={styles.title}>
      <Icon name="Discount1" size={20} color="brand" />
      <AppText variant="Title_md_medium">{text}</AppText>
    </View>
  );
}
