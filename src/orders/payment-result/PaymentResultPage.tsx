/*
 * Frames the result of a payment: a header with an optional action, over a scrolling body that the
 * caller fills. The title and the back press both come from the result, so a screen inside it
 * needn't set either.
 */
import { type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import type { PaymentResult } from './usePaymentResult';

interface PaymentResultPageProps {
  result: PaymentResult;
  headerAction?: ReactNode;
  children: ReactNode;
}

/** What the results of a payment have in common: the order's number, and the way home. */
export function PaymentResultPage({ result, headerAction, children }: PaymentResultPageProps) {
  const styles = useStyledTheme(createPaymentResultPageStyles);
  return (
    <>
      <ScreenHeader title={result.title} onBackPress={result.goHome} rightElement={headerAction} />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </>
  );
}

/**
 * flexGrow lets a short result fill the height of the view, while a longer one still scrolls.
 */
const createPaymentResultPageStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, padding: spacing.sds_16 },
  });
