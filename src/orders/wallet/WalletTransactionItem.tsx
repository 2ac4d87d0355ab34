/*
 * Renders one transaction as a pressable row: its type above its date, then the amount and an
 * arrow. A press hands the whole record to onPress, so the parent needs no lookup to open it.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatToman } from '#/core/product/price';
import type { WalletTransaction } from '#/core/records/WalletTransaction';
import { getWalletTransactionDate } from './walletTransaction';

interface WalletTransactionItemProps {
  transaction: WalletTransaction;
  /**
   * Takes the transaction as an argument so that one function can serve all rows. WalletScreen
   * passes a state setter, whose identity React keeps, so memo can skip the rows when the sheet
   * opens or closes.
   */
  onPress: (transaction: WalletTransaction) => void;
}

export const WalletTransactionItem = memo(function WalletTransactionItem({
  transaction,
  onPress,
}: WalletTransactionItemProps) {
  const styles = useStyledTheme(createWalletTransactionItemStyles);
  return (
    <Pressable role="button" onPress={() => onPress(transaction)} style={styles.row}>
      <View style={styles.texts}>
        <AppText variant="Title_md_medium" numberOfLines={1}>
          {transaction.type}
        </AppText>
        <AppText variant="Body_sm" color="secondary">
          {getWalletTransactionDate(transaction)}
        </AppText>
      </View>
      <AppText variant="Title_md_medium">{formatToman(transaction.amount ?? 0)}</AppText>
      <Icon name="ArrowLeft2" color="tertiary" />
    </Pressable>
  );
});

/**
 * The texts take the width left over, so a long type is cut to its one line and doesn't push the
 * amount out.
 */
const createWalletTransactionItemStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_16,
    },
    texts: { flex: 1 },
  });
