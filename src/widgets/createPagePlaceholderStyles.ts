import type { Theme } from 'design-system';
import { StyleSheet } from 'react-native';

/** The look of a page that has only a message to show. */
export const createPagePlaceholderStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.sds_16,
      backgroundColor: color.bg.primary,
    },
    title: { marginTop: spacing.sds_16 },
    description: { marginTop: spacing.sds_4 },
    button: { alignSelf: 'center', marginTop: spacing.sds_16 },
  });
