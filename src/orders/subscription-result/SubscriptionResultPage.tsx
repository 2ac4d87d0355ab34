import { type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PaymentVerdict } from '../payment-result/PaymentVerdict';

interface SubscriptionResultPageProps {
  /** Takes the room that the ways on leave. */
  verdict?: ComponentProps<typeof PaymentVerdict>;
  /** The ways on. */
  children: ReactNode;
}

/** How a payment for a plan has ended. */
export function SubscriptionResultPage({ verdict, children }: SubscriptionResultPageProps) {
  const styles = useStyledTheme(createSubscriptionPaymentStatusStyles);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {verdict && <PaymentVerdict {...verdict} style={styles.verdict} />}
      {children}
    </ScrollView>
  );
}

const createSubscriptionPaymentStatusStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, gap: spacing.sds_12, padding: spacing.sds_16 },
    verdict: {
      flexGrow: 1,
      justifyContent: 'center',
      gap: spacing.sds_12,
      marginVertical: 0,
      paddingVertical: spacing.sds_24,
    },
  });
