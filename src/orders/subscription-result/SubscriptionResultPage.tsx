import { type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PaymentVerdict } from '../payment-result/PaymentVerdict';
import { SubscriptionResultFrame } from './SubscriptionResultFrame';

interface SubscriptionResultPageProps extends ComponentProps<typeof PaymentVerdict> {
  /** The ways on. */
  children: ReactNode;
}

export function SubscriptionResultPage({ children, ...verdict }: SubscriptionResultPageProps) {
  const styles = useStyledTheme(createSubscriptionPaymentStatusStyles);
  return (
    <SubscriptionResultFrame>
      <PaymentVerdict {...verdict} style={styles.outcome} />
      {children}
    </SubscriptionResultFrame>
  );
}

const createSubscriptionPaymentStatusStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    outcome: {
      flexGrow: 1,
      justifyContent: 'center',
      gap: spacing.sds_12,
      marginVertical: 0,
      paddingVertical: spacing.sds_24,
    },
  });
