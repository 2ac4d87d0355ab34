/*
 * Draws the bottom row of a course card. The offer helpers get the course and the state of the
 * subscription and answer with an action and a price; the footer turns the first into a button and
 * the second into texts. Either may be missing. The box of the price is drawn even when empty, and
 * the kind of the price picks its wording and look.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { CartButton } from './CartButton';
import { type CardPrice, getCardAction, getCardPrice } from './cardOffer';
import { TextAction } from './TextAction';

interface CardFooterProps {
  course: ProductCard;
  isSubscriptionActive: boolean;
  /** A row of results doesn't tell how far the user is, and says "free" as loud as a price. */
  isInRow?: boolean;
  onStart: () => Promise<void>;
}

/** What the course costs, at the right, and the one thing to do with it, at the left. */
export function CardFooter({
  course,
  isSubscriptionActive,
  isInRow = false,
  onStart,
}: CardFooterProps) {
  const styles = useStyledTheme(createCardFooterStyles);
  // No action leaves the left side empty. Whatever is neither 'addToCart' nor 'continue' is titled
  // as a start.
  const action = getCardAction(course, isSubscriptionActive);
  const price = getCardPrice(course, isSubscriptionActive);

  // Both buttons have the course's id as their key: when a recycled card gets another course, a
  // new button is mounted, and the running state of the last course's button goes with the old
  // one.
  return (
    <View style={styles.row}>
      {action === 'addToCart' && <CartButton key={course.id} course={course} />}
      {action && action !== 'addToCart' && (
        <StartButton
          key={course.id}
          title={t(action === 'continue' ? 'access.continueLearning' : 'access.startLearning')}
          onStart={onStart}
        />
      )}
      <View style={styles.price}>
        {price && !(isInRow && price.kind === 'progress') && (
          <PriceTexts price={price} isInRow={isInRow} />
        )}
      </View>
    </View>
  );
}

/**
 * Keeps the running state of onStart to itself, so the progress shows on this button and the rest
 * of the footer isn't drawn again for it.
 */
function StartButton({ title, onStart }: { title: string } & Pick<CardFooterProps, 'onStart'>) {
  const { run, isRunning } = useAction(onStart);
  return <TextAction title={title} inProgress={isRunning} onPress={run} />;
}

function PriceTexts({ price, isInRow }: { price: CardPrice; isInRow: boolean }) {
  const styles = useStyledTheme(createCardFooterStyles);
  // There is no default: a kind without a case here would draw nothing.
  switch (price.kind) {
    // Reached only outside a row of results, as the footer leaves this kind out there.
    case 'progress':
      return (
        <AppText variant="Body_xxsm" color="secondary" numberOfLines={1} style={styles.progress}>
          {t('common.yourProgress', { n: price.percent })}
        </AppText>
      );
    case 'awaited':
      return (
        <AppText variant="Button_sm" color="brand" numberOfLines={1}>
          {t(price.labelKey)}
        </AppText>
      );
    case 'free':
      // With a full price of 200000 the card shows the word for free and 200000 struck through, in
      // a row or not. Without one, isInRow decides how loud the word is.
      if (price.fullPrice) {
        return (
          <>
            <AppText variant="Title_md_demibold">{t('course.free')}</AppText>
            <FullPrice price={price.fullPrice} />
          </>
        );
      }
      return (
        <AppText
          variant={isInRow ? 'Title_sm' : 'Body_sm'}
          color={isInRow ? 'primary' : 'secondary'}
        >
          {t('course.free')}
        </AppText>
      );
    case 'price':
      // The figure comes first here but stands right of the currency, as the style of the amount
      // reverses the row.
      return (
        <>
          <View style={styles.amount}>
            <AppText variant="Title_md_demibold">{formatPrice(price.price)}</AppText>
            <AppText variant="Body_xxsm" color="secondary">
              {t('common.toman')}
            </AppText>
          </View>
          {price.fullPrice && <FullPrice price={price.fullPrice} />}
        </>
      );
  }
}

/**
 * Goes without the currency, both beside a sale price and beside the word for free.
 */
const FullPrice = ({ price }: { price: number }) => {
  const styles = useStyledTheme(createCardFooterStyles);
  return (
    <AppText variant="Body_xxsm" color="secondary" style={styles.struck}>
      {formatPrice(price)}
    </AppText>
  );
};

const createCardFooterStyles = ({ color, growWithText, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      // The cart's larger box reaches over it.
      height: growWithText(34),
      marginTop: spacing.sds_2,
      gap: spacing.sds_4,
    },
    // The full price stands right of the sale price, or over it where the card is narrow, and is read after it.
    price: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap-reverse',
      alignItems: 'center',
      justifyContent: 'flex-end',
      columnGap: spacing.sds_4,
    },
    amount: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_4 },
    progress: { fontSize: 9, lineHeight: 12 },
    struck: { textDecorationLine: 'line-through', textDecorationColor: color.border.select },
  });
