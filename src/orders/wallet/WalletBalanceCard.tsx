import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { formatWalletBalance } from './formatWalletBalance';

interface WalletBalanceCardProps {
  balance: number;
  onChargePress: () => void;
}

export function WalletBalanceCard({ balance, onChargePress }: WalletBalanceCardProps) {
  const styles = useStyledTheme(createWalletBalanceCardStyles);
  return (
    <View style={styles.card}>
      <AppText variant="Body_sm" color="secondary">
        {t('profile.walletBalance')}
      </AppText>
      <View style={styles.row}>
        <AppText variant="Title_xlg" style={styles.balance}>
          {formatWalletBalance(balance)}
        </AppText>
        <AppButton
          title={t('profile.chargeWallet')}
          onPress={onChargePress}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const createWalletBalanceCardStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_4,
      padding: spacing.sds_16,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.secondary,
    },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    balance: { flex: 1 },
    button: { minWidth: 112, alignSelf: 'center' },
  });
