import { type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppHeader } from './AppHeader';
import { AwaitedContent } from './AwaitedContent';

interface AwaitedPageProps extends ComponentProps<typeof AwaitedContent> {
  title?: string;
}

/** Stands in for a page with a header of its own until there is something to show under it. */
export function AwaitedPage({ title, ...request }: AwaitedPageProps) {
  const styles = useStyledTheme(createAwaitedPageStyles);
  return (
    <View style={styles.page}>
      <AppHeader back options={{ headerTitle: title }} />
      <AwaitedContent {...request} />
    </View>
  );
}

const createAwaitedPageStyles = ({ color }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: color.bg.primary } });
