import { type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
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
    <View style={styles.page}>
      <ScreenHeader title={result.title} onBackPress={result.goHome} rightElement={headerAction} />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </View>
  );
}

const createPaymentResultPageStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.bg.primary },
    content: { flexGrow: 1, padding: spacing.sds_16 },
  });
