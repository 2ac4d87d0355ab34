import { AppText, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubscriptionResultFrame } from './SubscriptionResultFrame';

interface SubscriptionResultPageProps {
  picture: ReactNode;
  title: string;
  description: string;
  /** The ways on. */
  children: ReactNode;
}

export function SubscriptionResultPage({
  picture,
  title,
  description,
  children,
}: SubscriptionResultPageProps) {
  const styles = useStyledTheme(createSubscriptionPaymentStatusStyles);
  return (
    <SubscriptionResultFrame>
      <View style={styles.outcome}>
        {picture}
        <AppText role="heading" variant="Headline_sm" textAlign="center">
          {title}
        </AppText>
        {!!description && (
          <AppText color="secondary" textAlign="center">
            {description}
          </AppText>
        )}
      </View>
      {children}
    </SubscriptionResultFrame>
  );
}

const createSubscriptionPaymentStatusStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    outcome: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_12,
      paddingVertical: spacing.sds_24,
    },
  });
