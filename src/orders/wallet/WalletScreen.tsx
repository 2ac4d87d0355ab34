/*
 * Shows the wallet's balance and transactions, with all state taken from one useWallet call.
 * Inside AwaitedContent there are two layouts: an empty state when there are no transactions, or
 * else the balance card above a recycled list. Pressing a row stores its transaction as the opened
 * one, which feeds the detail sheet; closing the sheet sets it back to null.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { RecycledList } from '#/widgets/RecycledList';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { useWallet } from './useWallet';
import { WalletBalanceCard } from './WalletBalanceCard';
import { WalletEmptyState } from './WalletEmptyState';
import { WalletTransactionDetailSheet } from './WalletTransactionDetailSheet';
import { WalletTransactionItem } from './WalletTransactionItem';

/** The user's credit, and how it came and went. */
export function WalletScreen() {
  const styles = useStyledTheme(createWalletScreenStyles);
  const wallet = useWallet();

  // The empty state takes the balance too, because having no transactions doesn't mean having no
  // credit: useWallet puts an empty list wherever it has no history to give.
  return (
    <>
      <ScreenHeader title={t('profile.myWallet')} onBackPress={wallet.goBack} />
      <AwaitedContent {...wallet.request}>
        {wallet.transactions.length === 0 ? (
          <WalletEmptyState balance={wallet.balance} onChargePress={wallet.openCharge} />
        ) : (
          <>
            <View style={styles.top}>
              <WalletBalanceCard balance={wallet.balance} onChargePress={wallet.openCharge} />
            </View>
            <RecycledList
              data={wallet.transactions}
              renderItem={({ item }) => (
                <WalletTransactionItem transaction={item} onPress={wallet.openTransaction} />
              )}
              ItemSeparatorComponent={Divider}
            />
          </>
        )}
      </AwaitedContent>
      <WalletTransactionDetailSheet transaction={wallet.opened} onClose={wallet.closeTransaction} />
    </>
  );
}

/**
 * Kept at module level so that its identity is the same from render to render. Created inside
 * WalletScreen, it would be a new component type each time, and React would remount the
 * separators.
 */
const Divider = () => <View style={useStyledTheme(createWalletScreenStyles).divider} />;

const createWalletScreenStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    top: { padding: spacing.sds_16, borderBottomWidth: 1, borderColor: color.border.divider },
    divider: {
      height: 1,
      marginHorizontal: spacing.sds_16,
      backgroundColor: color.border.divider,
    },
  });
