/*
 * Draws the wallet as a payment card with a switch in it. It holds no state: useWallet comes from
 * the parent, and a flip of the switch only calls onToggleWallet, so nothing moves until the
 * parent passes the new value.
 */
import { Switch } from 'design-system';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';
import { PaymentTypeCard } from '#/widgets/PaymentTypeCard';

interface WalletSectionProps {
  /** All that is in the wallet. */
  totalBalance: number;
  /** What it pays of this order. */
  walletAmount: number;
  /**
   * False disables the card and its switch alike, whatever useWallet says.
   */
  enabled: boolean;
  useWallet: boolean;
  onToggleWallet: (isOn: boolean) => void;
}

/** Lets the wallet pay its share. */
export function WalletSection({
  totalBalance,
  walletAmount,
  enabled,
  useWallet,
  onToggleWallet,
}: WalletSectionProps) {
  const title = t('cart.useWalletCredit');
  // Shown in both states; with the wallet on, walletAmount joins it as m.
  const n = formatPrice(totalBalance);
  return (
    <PaymentTypeCard
      icon="Wallet"
      title={title}
      description={
        useWallet
          ? t('cart.catchFromWallet', { n, m: formatPrice(walletAmount) })
          : t('cart.inventory', { n })
      }
      active={useWallet}
      disabled={!enabled}
      leftComponent={() => (
        <Switch
          size="large"
          accessibilityLabel={title}
          value={useWallet}
          disabled={!enabled}
          onValueChange={onToggleWallet}
        />
      )}
    />
  );
}
