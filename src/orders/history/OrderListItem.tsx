/*
 * Draws one order as a card: status and details link on top, then the facts in two columns,
 * pictures of some courses, and a button to pay again where the order allows it. It holds no
 * state: presses are reported to the owner through the callbacks, and the progress of a repayment
 * comes back as a prop. Being memoized, it is drawn again for new props or a new theme, not
 * whenever the list renders.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { formatToman } from '#/core/product/price';
import type { Order } from '#/core/records/Order';
import { t } from '#/texts/t';
import { ProductImage } from '#/widgets/ProductImage';
import { WideButton } from '#/widgets/WideButton';
import { formatOrderDate } from '../order/formatOrderDate';
import { getOrderThumbnailData } from '../order/getOrderThumbnailData';
import { OrderStatusBadge } from '../order/OrderStatusBadge';
import { canBeRepaid, getOrderDisplayAmount } from '../order/orderStatus';

interface OrderListItemProps {
  order: Order;
  /**
   * Concerns this one order: the list compares its id with the one that is being repaid.
   */
  repaying: boolean;
  /**
   * Both callbacks get the order or its id as an argument, so one function can serve all rows. A
   * new function for each row and render would defeat `memo`.
   */
  onDetailsPress: (orderId: number) => void;
  onRepayPress: (order: Order) => void;
}

/** An order of the history. */
export const OrderListItem = memo(function OrderListItem({
  order,
  repaying,
  onDetailsPress,
  onRepayPress,
}: OrderListItemProps) {
  const styles = useStyledTheme(createOrderListItemStyles);
  // The default stands in for a missing discount, and the check for more than zero below then
  // hides the line, as it does for a discount of 0.
  const { id, discount = 0 } = order;
  // `visible` holds the courses that get a picture, `remaining` how many more there are. With 2
  // remaining, a last tile reads "+2"; with 0 there is no such tile. An order without visible
  // courses gets no picture row, which would otherwise leave an empty gap in the card.
  const { visible, remaining } = getOrderThumbnailData(order);

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <OrderStatusBadge order={order} />
        <AppButton
          title={t('profile.orderDetailsLink')}
          size="sm"
          appearance="textAction"
          iconLeft="ArrowLeft2"
          onPress={() => onDetailsPress(id)}
        />
      </View>
      <View style={styles.facts}>
        <View style={styles.column}>
          <Fact label={t('profile.orderNumberLabel')} value={id} />
          <Fact label={t('profile.dateLabel')} value={formatOrderDate(order)} />
        </View>
        <View style={styles.column}>
          <Fact
            label={t('profile.orderPaidLabel')}
            value={formatToman(getOrderDisplayAmount(order))}
          />
          {discount > 0 && (
            <Fact label={t('profile.orderDiscountLabel')} value={formatToman(discount)} />
          )}
        </View>
      </View>
      {visible.length > 0 && (
        <View style={styles.courses}>
          {visible.map((course) => (
            <ProductImage key={course.id} uri={getProductPngImage(course)} style={styles.picture} />
          ))}
          {remaining > 0 && (
            <View style={[styles.picture, styles.rest]}>
              <AppText variant="Title_lg" color="secondary">
                +{remaining}
              </AppText>
            </View>
          )}
        </View>
      )}
      {canBeRepaid(order) && (
        <WideButton
          title={t('profile.retryPayment')}
          inProgress={repaying}
          onPress={() => onRepayPress(order)}
        />
      )}
    </View>
  );
});

/**
 * The value is nested in the label's text, so that both flow and wrap as one line of text while
 * the value keeps its own variant.
 */
const Fact = ({ label, value }: { label: string; value: string | number }) => (
  <AppText variant="Body_sm" color="secondary">
    {label} <AppText variant="Title_sm">{value}</AppText>
  </AppText>
);

/**
 * A picture gets its height from the ratio: 100 wide is 56 high, and shrunk to 75 it is 42 high.
 * The tile with the number takes `picture` as well as `rest`, and so keeps the same size as the
 * pictures beside it.
 */
const createOrderListItemStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_12,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    facts: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    column: { flex: 1 },
    courses: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    // Three of them shrink to fit on a narrow phone.
    picture: {
      width: 100,
      flexShrink: 1,
      aspectRatio: 100 / 56,
      borderRadius: radius.rounded8,
      overflow: 'hidden',
      backgroundColor: color.bg.secondary,
    },
    rest: { alignItems: 'center', justifyContent: 'center' },
  });
