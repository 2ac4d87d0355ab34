/*
 * Lets the user type an amount or tap a preset, then starts the payment for it. The state lives in
 * useWalletCharge: its field is spread into the input, and a preset goes through choose into the
 * same digits, so the input, the words and the highlighted chip follow one amount. The pay button
 * is disabled until that amount is valid.
 */
import { Alert, AppInput, AppText, Chip, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatToman } from '#/core/product/price';
import { t } from '#/texts/t';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { useFootBar } from '#/widgets/useFootBar';
import { WideButton } from '#/widgets/WideButton';
import { WalletPicture } from '../WalletPicture';
import { useWalletCharge } from './useWalletCharge';
import { WALLET_CHARGE_PRESETS } from './walletAmount';

/** Where the user says how much credit to buy. */
export function WalletChargeScreen() {
  const styles = useStyledTheme(createWalletChargeScreenStyles);
  // The input's maxLength counts the separators as well: "1,000,000" takes 9 of the 15 characters.
  // An amount above the maximum still fits, and so can get its error.
  const charge = useWalletCharge();
  const footBar = useFootBar();

  // With taps "handled", a chip reacts to the first tap while the keyboard is open; by default
  // that tap would only close the keyboard. A chip is filled by comparing amounts, so typing
  // 200000 fills the same chip as tapping it. The footer stands outside the scroll view and stays
  // put while the content scrolls.
  return (
    <>
      <ScreenHeader title={t('profile.increaseBalance')} onBackPress={charge.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <WalletPicture event="coins" />
        </View>
        <View>
          <AppInput
            {...charge.field}
            label={t('profile.amount')}
            size="lg"
            unit={t('common.toman')}
            keyboardType="number-pad"
            maxLength={15}
          />
          {!!charge.amountInWords && (
            <AppText variant="Body_sm" color="tertiary">
              {charge.amountInWords}
            </AppText>
          )}
        </View>
        <View style={styles.presets}>
          {WALLET_CHARGE_PRESETS.map((preset) => (
            <Chip
              key={preset}
              label={formatToman(preset)}
              type="rounded"
              variant={preset === charge.amount ? 'fill' : 'outline'}
              onPress={() => charge.choose(preset)}
              style={styles.preset}
            />
          ))}
        </View>
        <Alert size="small" title={t('profile.balanceRangeNotice')} />
      </ScrollView>
      <View {...footBar} style={styles.footer}>
        <WideButton
          title={t('profile.confirmAndPay')}
          disabled={!charge.isValid}
          inProgress={charge.isPaying}
          onPress={charge.pay}
        />
      </View>
    </>
  );
}

/**
 * Three presets of 32% and two gaps of 2% make exactly 100%. Widening either one would push the
 * third preset to the next line.
 */
const createWalletChargeScreenStyles = ({ color, growWithText, spacing }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sds_16, padding: spacing.sds_16 },
    picture: { alignItems: 'center' },
    presets: {
      flexDirection: 'row-reverse',
      flexWrap: 'wrap',
      columnGap: '2%',
      rowGap: spacing.sds_8,
    },
    // Three to a row, or two where their amounts would be cut.
    preset: { width: '32%', minWidth: growWithText(112) },
    footer: {
      padding: spacing.sds_16,
      borderTopWidth: 1,
      borderColor: color.border.divider,
    },
  });
