import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useReadOut } from 'design-system/foundation';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PaymentVerdictProps {
  picture: ReactNode;
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
}

export function PaymentVerdict({ picture, title, description, style }: PaymentVerdictProps) {
  const styles = useStyledTheme(createPaymentVerdictStyles);
  return (
    <View {...useReadOut(title)} style={[styles.verdict, style]}>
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
  );
}

const createPaymentVerdictStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    verdict: { alignItems: 'center', gap: spacing.sds_8, marginVertical: spacing.sds_16 },
  });
