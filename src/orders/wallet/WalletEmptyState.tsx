import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { WideButton } from '#/widgets/WideButton';
import { formatWalletBalance } from './formatWalletBalance';
import { WalletPicture } from './WalletPicture';

interface WalletEmptyStateProps {
  balance?: number;
  onChargePress: () => void;
}

export const WalletEmptyState = ({ balance = 0, onChargePress }: WalletEmptyStateProps) => (
  <PagePlaceholder
    image={<WalletPicture />}
    title={formatWalletBalance(balance)}
    titleTextVariant="Headline_md"
    description={t('profile.yourWalletBalance')}
  >
    <WideButton
      title={t('profile.increaseBalance')}
      onPress={onChargePress}
      style={styles.button}
    />
  </PagePlaceholder>
);

const styles = StyleSheet.create({ button: { alignSelf: 'stretch', marginTop: 24 } });
