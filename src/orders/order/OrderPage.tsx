/*
 * Frames an order's details: a header with the back press and an optional action, over a scrolling
 * body that the caller fills. It fetches nothing, and only turns the number into a title.
 */
import { type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { toPersianNumbers } from '#/core/digits';
import { t } from '#/texts/t';
import { ScreenHeader } from '#/widgets/ScreenHeader';

interface OrderPageProps {
  /** A link may bring none, or anything in its place. */
  orderId: number | undefined;
  headerAction?: ReactNode;
  onBackPress: () => void;
  children: ReactNode;
}

/** What is told of an order, under its number. */
export function OrderPage({ orderId, headerAction, onBackPress, children }: OrderPageProps) {
  const styles = useStyledTheme(createOrderDetailsScreenStyles);
  // 0, NaN and undefined are all falsy, so they get the title without a number.
  const title = orderId
    ? t('profile.orderDetailsWithId', { n: toPersianNumbers(String(orderId)) })
    : t('profile.orderDetails');
  return (
    <>
      <ScreenHeader title={title} onBackPress={onBackPress} rightElement={headerAction} />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </>
  );
}

/**
 * flexGrow lets short content fill the height of the view, while longer content still scrolls.
 */
const createOrderDetailsScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, padding: spacing.sds_16 },
  });
