/*
 * Draws the bar with the sum and the main button. The caller gives the amount and the button; the
 * subtitle, the currency icon and the border are the same wherever it is used.
 */
import { StickyButton, type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';
import { useFootBar } from '#/widgets/useFootBar';

type BarProps = ComponentProps<typeof StickyButton>;

/**
 * Only these three props of the button bar are open to callers, so the `bar` spread last can't
 * replace the title or the subtitle.
 */
interface TotalBarProps
  extends Pick<BarProps, 'primaryButton' | 'description' | 'descriptionIcon'> {
  /** In toman. */
  amount: number;
}

/** The foot of the cart and of its checkout: what is to pay, and the way on. */
export function TotalBar({ amount, ...bar }: TotalBarProps) {
  const styles = useStyledTheme(createTotalBarStyles);
  // The currency stands as an icon beside the title, so `formatPrice` gets the bare amount.
  return (
    <View {...useFootBar()}>
      <StickyButton
        subtitle={t('cart.priceToPay')}
        title={formatPrice(amount)}
        titleIcon={{ name: 'TomanMedium', size: 22 }}
        containerStyle={styles.bar}
        {...bar}
      />
    </View>
  );
}

const createTotalBarStyles = ({ border, color }: Theme) =>
  StyleSheet.create({
    bar: { borderTopWidth: border.border_size_1, borderColor: color.border.default },
  });
