import { AppText, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface InfoCardProps {
  title: string;
  /** Stands at the left end of the title. */
  action?: ReactNode;
  children: ReactNode;
}

export function InfoCard({ title, action, children }: InfoCardProps) {
  const styles = useStyledTheme(createInfoCardStyles);
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <AppText variant="Title_lg">{title}</AppText>
        {action}
      </View>
      {children}
    </View>
  );
}

const createInfoCardStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_16,
      padding: spacing.sds_16,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: spacing.sds_40,
    },
  });
