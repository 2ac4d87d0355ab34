import { AppText, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';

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
    <View style={styles.page}>
      <AppHeader
        back
        textAlign="right"
        options={{ headerTitle: t('subscription.orderDetailsTitle') }}
      />
      <ScrollView contentContainerStyle={styles.content}>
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
      </ScrollView>
    </View>
  );
}

const createSubscriptionPaymentStatusStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.bg.primary },
    content: { flexGrow: 1, gap: spacing.sds_12, padding: spacing.sds_16 },
    outcome: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_12,
      paddingVertical: spacing.sds_24,
    },
  });
