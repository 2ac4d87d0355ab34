/*
 * Builds the last row of a product card out of a few shared pieces: a text button, a price and a
 * completed percentage. They are put together in a table with one entry for each variant, and the
 * entry of the current `variant` fills the two ends of the row. Both cards render it with their
 * own details; the list also sets `isInList`, which changes the cart icon and the size of the
 * star.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppBadge } from '../badge/AppBadge';
import { AppButton, type AppButtonProps } from '../button/AppButton';
import { ThousandSeparator } from '../digits';
import { IconButton } from '../icon-button/IconButton';
import { labelsOf } from '../labels';
import { Rating } from '../rating/Rating';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';
import { type ProductCardDetails, productCardLabels } from './ProductCardDetails';

interface ProductCardFooterProps extends ProductCardDetails {
  /** Of the card in a list. */
  isInList?: boolean;
}

/** The last row of a product card: a button or badge at the left, a price or progress at the right. */
export function ProductCardFooter({
  variant = 'default',
  labels,
  isInList = false,
  ...details
}: ProductCardFooterProps) {
  const styles = useStyledTheme(createProductCardFooterStyles);
  const texts = labelsOf(productCardLabels, labels);
  const addToCart = isInList ? 'ShoppingCartplus1' : 'ShoppingCartplusFill';

  // `settings` is spread over the defaults, so passing `iconLeft: undefined` takes the arrow away,
  // while `style` comes last and stays as it is here.
  const action = (title: string, settings?: AppButtonProps) => (
    <AppButton
      title={title}
      appearance="textAction"
      size="sm"
      iconLeft="ArrowLeft"
      {...settings}
      style={styles.button}
    />
  );
  // JSX drops the line break between the two values, so the label follows the number without a
  // space. Without a percent the label stands alone.
  const completed = (percent: number | undefined) => (
    <AppText variant="Body_xxsm" color="tertiary">
      {percent}
      {texts.completed}
    </AppText>
  );
  const price = (
    <View style={styles.price}>
      <AppText variant="Body_xxsm" color="secondary">
        {texts.currency}
      </AppText>
      <AppText variant="Title_md_demibold">{ThousandSeparator(details.price)}</AppText>
    </View>
  );
  const prices = (
    <View style={styles.price}>
      {price}
      <AppText variant="Body_sm" color="secondary" style={styles.oldPrice}>
        {ThousandSeparator(details.oldPrice)}
      </AppText>
    </View>
  );

  // The elements of every entry are created on each render, but React mounts just those that are
  // returned below. The `Record` type makes a variant without an entry a compile error.
  const footers: Record<typeof variant, { left?: ReactNode; right?: ReactNode }> = {
    default: { right: price },
    Discount: {
      left: <AppBadge label={`${details.discountPercentage}%`} size="xsm" color="danger" />,
      right: prices,
    },
    festival: {
      left: (
        <IconButton
          icon={details.inCart ? 'ShoppingCartFill' : addToCart}
          customColor={details.inCart ? 'brand' : 'primary'}
        />
      ),
      right: prices,
    },
    free: {
      left: action(texts.startLearning),
      right: (
        <AppText variant="Body_sm" color="secondary">
          {texts.free}
        </AppText>
      ),
    },
    upcoming: { right: action(texts.comingSoon, { iconLeft: undefined }) },
    start_learning: { left: action(texts.startLearning) },
    continue_learning: {
      left: action(texts.continueLearning),
      right: completed(details.progress),
    },
    rate: {
      left: (
        <View style={styles.price}>
          <Rating size={isInList ? 'xs' : 'sm'} starCount={1} />
          {action(texts.yourRating, { iconLeft: undefined })}
        </View>
      ),
      right: completed(100),
    },
    completed: { right: completed(100) },
    certificate: { left: action(texts.certificate), right: completed(100) },
  };
  // A name that the server made up shows the price.
  const { left, right } = footers[variant] ?? footers.default;

  // The wrapper at the left stays even when it is empty: `space-between` needs two children to
  // push a lone price to the far end.
  return (
    <View style={styles.footer}>
      <View>{left}</View>
      {right}
    </View>
  );
}

/**
 * The fixed height keeps the row equally tall whether it holds a button, a badge or plain text.
 */
const createProductCardFooterStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    footer: {
      height: 34,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    button: { alignSelf: 'center', paddingHorizontal: 0 },
    price: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_4 },
    oldPrice: { textDecorationLine: 'line-through', textDecorationColor: color.border.select },
  });
