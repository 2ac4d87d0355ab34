/*
 * Shows the buyer's address and postal code when the order has something to post, or asks for them
 * when they are needed. Both the small edit button and the large one lead to the same callback, so
 * the section changes nothing itself.
 */
import { AppButton, AppText, Icon, IconButton, useStyledTheme } from 'design-system';
import { View } from 'react-native';
import type { CheckoutDetail } from '#/core/records/CheckoutDetail';
import { createPaymentScreenStyles } from '#/payment/createPaymentScreenStyles';
import { t } from '#/texts/t';

interface AddressSectionProps {
  checkoutDetail: CheckoutDetail;
  /**
   * Decided by the caller, which also disables the pay button with it. Here it swaps the address
   * for an explanation and a button.
   */
  shouldUpdateAddress: boolean;
  /**
   * Serves either button; only one of the two is shown at a time.
   */
  onNavigateToProfile: () => void;
}

/** Where the items go that are posted with the courses; nothing without any. */
export function AddressSection({
  checkoutDetail: { exist_auxiliary_product, user = {} },
  shouldUpdateAddress,
  onNavigateToProfile,
}: AddressSectionProps) {
  // Called before the early return, since hooks may not depend on a condition.
  const styles = useStyledTheme(createPaymentScreenStyles);
  // An absent flag counts as no, so an order of courses alone shows no card.
  if (!exist_auxiliary_product) return null;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.title}>
          <Icon name="Location" size={20} color="tertiary" />
          <AppText variant="Title_md_medium">{t('cart.addressToSend')}</AppText>
        </View>
        {!shouldUpdateAddress && (
          <IconButton
            icon="Edit"
            customColor="brand"
            accessibilityLabel={t('common.edit')}
            onPress={onNavigateToProfile}
          />
        )}
      </View>
      {shouldUpdateAddress ? (
        <>
          <AppText variant="Body_sm" color="secondary">
            {t('cart.addressRequiredDesc')}
          </AppText>
          <AppButton
            title={t('cart.editAddress')}
            appearance="outline"
            width="full"
            onPress={onNavigateToProfile}
          />
        </>
      ) : (
        <>
          <AddressLine label={t('profile.address')} value={user.address} />
          <AddressLine label={t('profile.zip_code')} value={user.zip_code} />
        </>
      )}
    </View>
  );
}

/**
 * The inner text takes its own colour, so the value stands out from its label. Without a value
 * only the label remains.
 */
const AddressLine = ({ label, value }: { label: string; value?: string }) => (
  <AppText variant="Body_sm" color="secondary">
    {label}: <AppText variant="Body_sm">{value}</AppText>
  </AppText>
);
