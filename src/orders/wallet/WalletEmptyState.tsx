import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { PlaceholderButton } from '#/widgets/PlaceholderButton';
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
    <PlaceholderButton title={t('profile.increaseBalance')} onPress={onChargePress} />
  </PagePlaceholder>
);
