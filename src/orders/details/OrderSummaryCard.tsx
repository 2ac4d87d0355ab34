/*
 * Shows an order's status and amount in one line, with a button that unfolds the payments below
 * it. The folded state lives in this component, while everything else is derived from the `order`
 * prop on each render. Each payment record of the order becomes its own `PaymentInvoiceDetail`.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatToman } from '#/core/product/price';
import type { Order } from '#/core/records/Order';
import { t } from '#/texts/t';
import { OrderStatusBadge } from '../order/OrderStatusBadge';
import { getOrderDisplayAmount } from '../order/orderStatus';
import { getOrderPaymentRecords } from '../order/paymentRecords';
import { PaymentInvoiceDetail } from './PaymentInvoiceDetail';

/** What became of an order, with its payments on demand. */
export function OrderSummaryCard({ order }: { order: Order }) {
  const styles = useStyledTheme(createOrderSummaryCardStyles);
  // Starts folded, and the payment records aren't even gathered until the user unfolds them. The
  // choice is forgotten when the card unmounts.
  const [expanded, setExpanded] = useState(false);

  // The key of a payment joins its id with its position, so records that share an id still get
  // different keys: id 5 at positions 0 and 1 gives "5 0" and "5 1".
  return (
    <View style={styles.card}>
      <View style={styles.summary}>
        <View style={[styles.column, styles.status]}>
          <AppText variant="Body_sm" color="secondary">
            {t('profile.status')}
          </AppText>
          <OrderStatusBadge order={order} />
        </View>
        <View style={[styles.column, styles.amount]}>
          <AppText variant="Body_sm" color="secondary">
            {t('profile.orderPaidLabel')}
          </AppText>
          <AppText variant="Title_sm">{formatToman(getOrderDisplayAmount(order))}</AppText>
        </View>
        <View style={styles.toggle}>
          <AppButton
            title={t(expanded ? 'profile.less' : 'profile.more')}
            size="sm"
            variant="neutral"
            appearance="text"
            iconLeft={expanded ? 'ArrowUp2' : 'ArrowDown2'}
            onPress={() => setExpanded(!expanded)}
          />
        </View>
      </View>
      {expanded && (
        <View style={styles.payments}>
          {getOrderPaymentRecords(order).map((payment, position) => (
            <PaymentInvoiceDetail key={`${payment.id} ${position}`} payment={payment} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The reversed row starts with the status on the right. The amount grows into the free space and
 * so pushes the button to the far left, where its fixed width keeps the other columns in place
 * when its title changes between more and less.
 */
const createOrderSummaryCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    summary: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      padding: spacing.sds_12,
    },
    column: { gap: spacing.sds_4 },
    // A long status wraps; an amount never does.
    status: { flexShrink: 1 },
    amount: { flexGrow: 1 },
    toggle: { width: 80, alignItems: 'flex-start' },
    payments: {
      gap: spacing.sds_12,
      padding: spacing.sds_12,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
  });
