import { AppText, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface PaymentVerdictProps {
  picture: ReactNode;
  title: string;
  description: string;
}

export function PaymentVerdict({ picture, title, description }: PaymentVerdictProps) {
  const styles = useStyledTheme(createPaymentVerdictStyles);
  return (
    <View style={styles.verdict}>
      {picture}
      <AppText variant="Headline_sm" textAlign="center">
        {title}
      </AppText>
      <AppText variant="Body_md" color="secondary" textAlign="center">
        {description}
      </AppText>
    </View>
  );
}

const createPaymentVerdictStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    verdict: { alignItems: 'center', gap: spacing.sds_8, marginVertical: spacing.sds_16 },
  });
