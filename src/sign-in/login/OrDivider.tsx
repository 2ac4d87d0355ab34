/*
 * Draws the word "or" between two thin lines.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';

/** Parts one way of signing in from the others. */
export function OrDivider() {
  const styles = useStyledTheme(createDividerStyles);
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <AppText variant="Body_sm" color="tertiary">
        {t('common.or')}
      </AppText>
      <View style={styles.line} />
    </View>
  );
}

/**
 * Both lines have the same flex, so they split what the word leaves equally and keep it in the
 * middle, however long its translation is.
 */
const createDividerStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_12 },
    line: { flex: 1, height: 1, backgroundColor: color.border.divider },
  });
