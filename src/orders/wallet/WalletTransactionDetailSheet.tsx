/*
 * Shows one wallet transaction as labelled rows in a bottom sheet. The transaction is both the
 * content and the switch: null hides the sheet and leaves the detail out, so the detail can count
 * on having a record. Its values are formatted where they are an amount or a date, and each row
 * sets its label and value at opposite ends.
 */
import { AppBottomSheet, AppText, Chip, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatToman } from '#/core/product/price';
import type { WalletTransaction } from '#/core/records/WalletTransaction';
import { t } from '#/texts/t';
import { DetailValue } from '../details/DetailValue';
import { getWalletTransactionDate, isWithdrawal } from './walletTransaction';

interface WalletTransactionDetailSheetProps {
  /** The sheet is open while there is one. */
  transaction: WalletTransaction | null;
  onClose: () => void;
}

/**
 * Keeps no open state of its own. A back or backdrop press only calls onClose, and the sheet goes
 * once the parent passes null.
 */
export const WalletTransactionDetailSheet = ({
  transaction,
  onClose,
}: WalletTransactionDetailSheetProps) => (
  <AppBottomSheet
    visible={transaction !== null}
    title={t('profile.paymentDetails')}
    onDropBackPress={onClose}
  >
    {transaction && <TransactionDetail transaction={transaction} />}
  </AppBottomSheet>
);

/**
 * Payment method, tracking code and order id get a row only when they have a value. The `!!`
 * matters: a bare 0 or empty string would otherwise be rendered outside a text element, which
 * React Native doesn't allow.
 */
function TransactionDetail({ transaction }: { transaction: WalletTransaction }) {
  // The type serves twice, as the chip's label and, through isWithdrawal, for its colour: a name
  // containing "برداشت" gives danger, any other gives success.
  const { type, amount = 0, payment_method, tracking_code, order_id, source } = transaction;
  return (
    <>
      <Row label={t('profile.amount')}>{formatToman(amount)}</Row>
      <Row label={t('profile.dateAndTime')}>{getWalletTransactionDate(transaction) || '-'}</Row>
      <Row label={t('profile.transactionType')}>
        <Chip
          label={type}
          size="sm"
          variant="light"
          color={isWithdrawal(transaction) ? 'danger' : 'success'}
        />
      </Row>
      {!!payment_method && <Row label={t('profile.paymentMethod')}>{payment_method}</Row>}
      {!!tracking_code && <Row label={t('profile.trackingCode')}>{tracking_code}</Row>}
      {!!order_id && <Row label={t('profile.orderId')}>{order_id}</Row>}
      <Row label={t('profile.transactionSource')}>{source}</Row>
    </>
  );
}

function Row({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyledTheme(createWalletTransactionDetailStyles);
  return (
    <View style={styles.row}>
      <AppText color="secondary">{label}</AppText>
      <DetailValue variant="Title_md_medium">{children}</DetailValue>
    </View>
  );
}

const createWalletTransactionDetailStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sds_16,
      minHeight: 48,
      borderBottomWidth: 1,
      borderColor: color.border.divider,
    },
  });
