/*
 * Shows the outcome of a top-up. The route's params go into useWalletChargeResult, and the verdict
 * that comes back picks the body: success, failure, or an unknown state with a way to check again.
 * With no verdict only the header shows, as for an order that isn't a top-up and is being led to
 * its own details.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { WideButton } from '#/widgets/WideButton';
import { PaymentVerdict } from '../../payment-result/PaymentVerdict';
import { UnknownVerdict } from '../../payment-result/UnknownVerdict';
import { WalletPicture } from '../WalletPicture';
import { useWalletChargeResult } from './useWalletChargeResult';

/** Where the bank leads back to after a top-up. */
export function WalletChargeStatusScreen({
  route: { params = {} },
}: ScreenProps<'WalletChargeStatus'>) {
  const styles = useStyledTheme(createWalletChargeStatusStyles);
  // The params default to an empty object, so a route opened without them still renders. There is
  // no order id then, and the hook passes null in place of an order to check.
  const result = useWalletChargeResult(params);
  return (
    <>
      <ScreenHeader title={t('profile.walletChargeTitle')} onBackPress={result.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {result.verdict === 'paid' && <WalletChargeSuccess result={result} />}
        {result.verdict === 'unpaid' && <WalletChargeFailed result={result} />}
        {result.verdict === 'unknown' && (
          <UnknownVerdict state={result.state} onCheckPress={result.state.reload} />
        )}
      </ScrollView>
    </>
  );
}

/**
 * Derived from the hook, so the props of both bodies follow whatever it returns.
 */
type Result = ReturnType<typeof useWalletChargeResult>;

/**
 * Both amounts arrive as finished strings, such as "۵۵۰,۰۰۰" for 550000, and go into the texts as
 * they are.
 */
const WalletChargeSuccess = ({ result }: { result: Result }) => (
  <>
    <PaymentVerdict
      picture={<WalletPicture event="success" />}
      title={t('profile.walletBalanceLabel', { amount: result.balance })}
      description={t('profile.walletChargeSuccessDescription', { amount: result.addedCredit })}
    />
    <WideButton title={t('profile.returnToWallet')} onPress={result.openWallet} />
  </>
);

/**
 * Trying again leads back to the amount form and doesn't repeat the payment from here; a new
 * credit order is made when the user pays there.
 */
const WalletChargeFailed = ({ result }: { result: Result }) => (
  <>
    <PaymentVerdict
      picture={<WalletPicture event="failure" />}
      title={t('profile.walletChargeFailedTitle')}
      description={t('profile.walletChargeFailedDescription')}
    />
    <WideButton
      title={t('profile.retryPayment')}
      iconRight="RefreshLeft"
      onPress={result.tryAgain}
    />
    <WideButton
      title={t('profile.contactSupport')}
      variant="neutral"
      appearance="outline"
      iconRight="Headphone"
      onPress={result.openSupport}
    />
  </>
);

/**
 * flexGrow lets short content fill the screen and sit in its middle, while longer content can
 * still grow past it and scroll.
 */
const createWalletChargeStatusStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: {
      flexGrow: 1,
      justifyContent: 'center',
      gap: spacing.sds_12,
      padding: spacing.sds_16,
    },
  });
