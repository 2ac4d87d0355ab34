/*
 * Lays out the buttons at the foot of a page, in a bordered bar whose inner row is centred and
 * limited in width. FooterButton spreads its props after its defaults, so a style passed in
 * replaces the flex that fills the row and does not add to it.
 */
import { AppButton, commonStyles, type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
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

/** Takes its share of the row. */
export const FooterButton = (props: ComponentProps<typeof AppButton>) => (
  <AppButton size="xlg" style={commonStyles.flex1} {...props} />
);

/**
 * The bar spans the screen while maxWidth holds back the row alone, so the border still runs from
 * edge to edge.
 */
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
