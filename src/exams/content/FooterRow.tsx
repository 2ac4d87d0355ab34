import { type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFootBar } from '#/widgets/useFootBar';

/** Buttons under a page, the first at the right. */
export function FooterRow({ children }: { children: ReactNode }) {
  const styles = useStyledTheme(createFooterRowStyles);
  return (
    <View {...useFootBar()} style={styles.footer}>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const createFooterRowStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    footer: {
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_12,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.divider,
      backgroundColor: color.bg.primary,
    },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      width: '100%',
      maxWidth: 688,
      alignSelf: 'center',
    },
  });
