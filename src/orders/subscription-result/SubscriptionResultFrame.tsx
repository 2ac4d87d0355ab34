import { type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';

/** What stands around every result of a payment for a plan. */
export function SubscriptionResultFrame({ children }: { children: ReactNode }) {
  const styles = useStyledTheme(createFrameStyles);
  return (
    <>
      <AppHeader
        back
        textAlign="right"
        options={{ headerTitle: t('subscription.orderDetailsTitle') }}
      />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </>
  );
}

const createFrameStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, gap: spacing.sds_12, padding: spacing.sds_16 },
  });
