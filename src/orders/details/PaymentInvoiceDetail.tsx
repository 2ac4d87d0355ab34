/*
 * Turns a payment record into label and value pairs, drops the pairs that have no value, and draws
 * the others as rows joined by a dashed line. Whether the payment succeeded is decided once and
 * then steers the chip, the coloured edge, some labels and which rows get a value at all. A falsy
 * value means "no row" throughout, and the helpers below keep to that.
 */
import { AppText, Chip, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatToman } from '#/core/product/price';
import type { PaymentRecord } from '#/core/records/Order';
import { t } from '#/texts/t';
import { isPaymentRecordSuccessful } from '../order/paymentRecords';
import { DetailValue } from './DetailValue';
import { getPaymentMoment } from './getPaymentMoment';

/** One attempt to pay an order. */
export function PaymentInvoiceDetail({ payment }: { payment: PaymentRecord }) {
  const styles = useStyledTheme(createPaymentInvoiceDetailStyles);
  const { id, status_title, online_amount, credit_amount, wallet_amount, discount } = payment;
  const isSuccessful = isPaymentRecordSuccessful(payment);
  const { date, time } = getPaymentMoment(payment);
  const gateway = payment.gateway_title || payment.gateway;

  // The record's own status title wins over the translated one, but the colour follows
  // `isSuccessful` whatever that title says.
  const status = (
    <Chip
      label={status_title || t(isSuccessful ? 'profile.paymentSuccess' : 'profile.paymentFailed')}
      size="sm"
      variant="light"
      color={isSuccessful ? 'success' : 'warning'}
    />
  );

  // The order here is the order on the screen. Payment date and time are `false` for a failed
  // attempt, so those rows vanish. The wallet row takes the first amount that isn't zero: credit 0
  // and wallet 200 show 200. The last row is for a failed attempt without online or credit amount:
  // with amount 500 and both others 0 it shows 500, but an online amount of 300 removes it.
  const rows: [label: string, value: ReactNode][] = [
    [t('profile.date'), date],
    [t('common.paymentStatus'), status],
    [t('profile.bankGateway'), gateway],
    [t('profile.paymentId'), id],
    [t('profile.paymentDate'), isSuccessful && date],
    [t('profile.paymentTime'), isSuccessful && time],
    [t('common.onlinePayment'), money(online_amount)],
    [
      t(isSuccessful ? 'profile.paymentWithWalletCredit' : 'profile.paymentFromWallet'),
      money(credit_amount || wallet_amount),
    ],
    [t('profile.totalDiscount'), money(discount)],
    [
      t('profile.paymentFromGateway'),
      !isSuccessful && !online_amount && !credit_amount && money(payment.amount),
    ],
  ];

  // The filter drops undefined, `false`, 0 and empty texts alike. Labels serve as keys, so two
  // rows that are shown together must not share one.
  return (
    <View style={[styles.card, isSuccessful ? styles.successful : styles.unsuccessful]}>
      {rows
        .filter(([, value]) => value)
        .map(([label, value]) => (
          <DetailRow key={label} label={label} value={value} />
        ))}
    </View>
  );
}

/**
 * The value may be a text or an element such as the status chip; `DetailValue` tells them apart.
 */
function DetailRow({ label, value }: { label: string; value: ReactNode }) {
  const styles = useStyledTheme(createPaymentInvoiceDetailStyles);
  return (
    <View style={styles.row}>
      <AppText variant="Body_sm" color="secondary">
        {label}
      </AppText>
      <View style={styles.line}>
        <View style={styles.dashes} />
      </View>
      <DetailValue variant="Body_sm">{value}</DetailValue>
    </View>
  );
}

/**
 * Zero is handed back unformatted on purpose: `money(0)` stays 0 and its row is dropped, whereas a
 * formatted zero would be a text and would stay.
 */
const money = (amount: number | undefined) => amount && formatToman(amount);

const createPaymentInvoiceDetailStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_4,
      padding: spacing.sds_12,
      borderRightWidth: border.border_size_4,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
    successful: { borderRightColor: color.border.success },
    unsuccessful: { borderRightColor: color.border.warning },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    // Android draws dashes only around a whole box: all but its top is cut off.
    line: { flex: 1, height: 1, overflow: 'hidden' },
    dashes: {
      height: 10,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: color.border.default,
    },
  });
