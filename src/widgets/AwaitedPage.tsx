import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { AppHeader } from './AppHeader';
import { type Failure, FailurePlaceholder } from './FailurePlaceholder';
import { PageSpinner } from './PageSpinner';

interface AwaitedPageProps {
  title?: string;
  /** Why it doesn't come; without one it is on its way. */
  failure?: Failure;
  onRetryPress: () => void;
}

/** Stands in for a page with a header of its own until there is something to show under it. */
export function AwaitedPage({ title, failure, onRetryPress }: AwaitedPageProps) {
  const styles = useStyledTheme(createAwaitedPageStyles);
  return (
    <View style={styles.page}>
      <AppHeader back options={{ headerTitle: title }} />
      {failure ? (
        <FailurePlaceholder failure={failure} onRetryPress={onRetryPress} />
      ) : (
        <PageSpinner />
      )}
    </View>
  );
}

const createAwaitedPageStyles = ({ color }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: color.bg.primary } });
