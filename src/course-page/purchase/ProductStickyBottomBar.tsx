/*
 * Shows what a course costs and offers one button. usePurchase settles on a single action, and
 * from it follow the button's label and look, whether the price is shown and whether a campaign's
 * countdown may appear. The labels come from a table, with one exception for a course already
 * begun. The stock line depends on the product alone.
 */
import { AppText, Icon, StickyButton, type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Course } from '#/core/records/Course';
import { t } from '#/texts/t';
import { useFootBar } from '#/widgets/useFootBar';
import { buildPublishedPriceSection } from './buildPublishedPriceSection';
import { ProductStickyBottomBarFestivalTimer } from './ProductStickyBottomBarFestivalTimer';
import { getStock, type PurchaseAction } from './purchaseAction';
import { usePurchase } from './usePurchase';

interface ProductStickyBottomBarProps {
  course: Course;
  /** Takes the course as the action has changed it. */
  onMutate: (course: Course) => void;
}

/** The foot of a course's page: what it costs, and the one thing to do with it. */
export function ProductStickyBottomBar({ course, onMutate }: ProductStickyBottomBarProps) {
  const styles = useStyledTheme(createBottomBarStyles);
  const { action, onPress, isRunning } = usePurchase(course, onMutate);
  const footBar = useFootBar();
  const { product } = course;
  const endTime = product.sorv_festival?.expire_time;
  // With no stock figure, or with 0, the line below the button is left out.
  const stock = getStock(product);

  return (
    <View {...footBar} style={styles.bar}>
      {!!endTime && action !== 'study' && <ProductStickyBottomBarFestivalTimer endTime={endTime} />}
      <StickyButton
        {...(WITH_PRICE.includes(action) && buildPublishedPriceSection(product))}
        primaryButton={{ ...getButton(action, course), inProgress: isRunning, onPress }}
        description={stock ? <StockLine stock={stock} /> : undefined}
      />
    </View>
  );
}

/**
 * For any other action the spread below adds nothing, and the button stands without a price.
 */
const WITH_PRICE: PurchaseAction[] = ['openCart', 'addToCart', 'startFree'];

type Button = ComponentProps<typeof StickyButton>['primaryButton'];

/**
 * The Record type makes the compiler ask for an entry for each action, so a new one can't be left
 * without a button. The texts are looked up once, when the module loads, not at each render.
 */
const BUTTONS: Record<PurchaseAction, Button> = {
  study: { title: t('access.startLearning') },
  awaitPayment: { title: t('cart.purchaseAwaited'), variant: 'neutral', iconRight: 'CircleClock1' },
  soldOut: { title: t('product.notAvailable'), disabled: true },
  openCart: { title: t('common.payAndLearn'), iconRight: 'ShoppingCartcheck1' },
  addToCart: { title: t('common.addToShoppingCart'), iconRight: 'ShoppingCart1' },
  startFree: { title: t('product.startLearning') },
  preRegistered: {
    title: t('course.pre_registered'),
    iconRight: 'RingtonecheckFill',
    variant: 'neutral',
    appearance: 'ghost',
  },
  preRegister: { title: t('product.noticeMe'), iconRight: 'Ringing_' },
};

/**
 * A watched total of 0 or none at all gives the label for starting; anything above 0 gives the one
 * for continuing. The other actions don't look at the user.
 */
const getButton = (action: PurchaseAction, { user }: Course) =>
  action === 'study' && user.watch_times?.total
    ? { title: t('access.continueLearning') }
    : BUTTONS[action];

/**
 * The limit itself isn't low: 9 left is written in the danger colour, 10 in the secondary one. The
 * icon keeps the danger colour either way.
 */
const LOW_STOCK = 10;

function StockLine({ stock }: { stock: number }) {
  const styles = useStyledTheme(createBottomBarStyles);
  return (
    <View style={styles.stock}>
      <Icon name="Fire" size={16} color="danger" />
      <AppText variant="Body_md" color={stock < LOW_STOCK ? 'danger' : 'secondary'}>
        {stock} {t('common.countText')}
      </AppText>
      <AppText variant="Body_xsm" color="secondary">
        {t('product.availableInSV')}
      </AppText>
    </View>
  );
}

/**
 * The panel of trial lessons takes the same shadow in order to lie as high as this bar, so a
 * change here has to be made there too.
 */
const createBottomBarStyles = ({ color, shadow, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      borderTopWidth: 1,
      borderColor: 'rgba(0, 0, 0, 0.03)',
      backgroundColor: color.bg.primary,
      ...shadow['shadow-brand-sm'],
    },
    stock: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_6,
      paddingVertical: spacing.sds_4,
    },
  });
