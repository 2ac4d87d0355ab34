/*
 * Shows a sheet with one field and hands the typed number to `onSubmit`; it sends nothing itself.
 * The buyer's record and `editPhoneMode` decide whether the field may stay empty and what it holds
 * at first. The parent owns `visible` and `isSending`, and both the backdrop and the second button
 * only call `onClose`.
 */
import { AppBottomSheet, AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useForm } from '#/core/forms/useForm';
import type { Buyer } from '#/core/records/CheckoutDetail';
import { t } from '#/texts/t';
import { MobileField } from '#/widgets/MobileField';
import { NameAndFamilyValidationSchema } from './NameAndFamilyValidationSchema';

interface NameAndFamilyModalProps {
  visible: boolean;
  userInfo: Buyer;
  /** Asks for a number also when there is one. */
  editPhoneMode: boolean;
  isSending: boolean;
  onClose: () => void;
  onSubmit: (mobile: string) => void;
}

/** Asks for the mobile number that an order is to have. */
export function NameAndFamilyModal({
  visible,
  userInfo,
  editPhoneMode,
  isSending,
  onClose,
  onSubmit,
}: NameAndFamilyModalProps) {
  const { billing_phone, is_mobile_optional, is_mobile_confirmed } = userInfo;
  // With `is_mobile_optional` false and a `billing_phone` there, an empty field passes, unless
  // `editPhoneMode` is on. When nothing is required, the rules accept any text, even a short one.
  const isRequired = editPhoneMode || (!is_mobile_optional && !billing_phone);
  const form = useForm({ mobile: '' }, NameAndFamilyValidationSchema(isRequired));
  const field = form.field('mobile');
  const styles = useStyledTheme(createNameAndFamilyModalStyles);

  // Only an unconfirmed number is filled in, to be proved or corrected. The effect runs again when
  // that number changes, not on each render, which would undo the user's typing.
  const unconfirmed = is_mobile_confirmed ? undefined : billing_phone;
  useEffect(() => {
    if (unconfirmed) form.setValue('mobile', unconfirmed);
  }, [unconfirmed]);

  return (
    <AppBottomSheet
      visible={visible}
      title={t('cart.confirmMobileTitle')}
      onDropBackPress={onClose}
      actionButtons={{
        primary: {
          title: t('cart.confirmAndReceiveCode'),
          size: 'lg',
          inProgress: isSending,
          // An invalid number is not handed on: the press then does what leaving the field does.
          onPress: () => (form.isValid ? onSubmit(field.value) : field.onBlur()),
        },
        secondary: {
          title: t('common.optOut'),
          size: 'lg',
          variant: 'neutral',
          appearance: 'text',
          onPress: onClose,
        },
      }}
    >
      <AppText style={styles.description}>{t('cart.confirmMobileDescription')}</AppText>
      <MobileField {...field} label={t('profile.phone')} placeholder={t('profile.phone')} />
    </AppBottomSheet>
  );
}

const createNameAndFamilyModalStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ description: { marginBottom: spacing.sds_16 } });
