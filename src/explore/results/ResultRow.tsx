import { AppText, type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/widgets/links/Link';

export const RESULT_PICTURE = { width: 140, height: 93, borderRadius: 8 };

interface ResultRowProps extends Pick<ComponentProps<typeof Link>, 'to' | 'onPress'> {
  title?: string;
  /** Keeps the room of two lines, so that what follows stands at one height in every row. */
  hasTallTitle?: boolean;
  /** Stands at the right, as wide as a result's picture. */
  picture: ReactNode;
  children: ReactNode;
}

/** What the rows of courses and of learning paths share. */
export function ResultRow({
  title,
  hasTallTitle = false,
  picture,
  to,
  onPress,
  children,
}: ResultRowProps) {
  const styles = useStyledTheme(createResultRowStyles);
  return (
    <Link to={to} onPress={onPress} style={styles.row}>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.texts}>
        <AppText variant="Title_xsm" numberOfLines={2} style={hasTallTitle && styles.tallTitle}>
          {title}
        </AppText>
        {children}
      </View>
    </Link>
  );
}

const createResultRowStyles = ({ color, growWithText, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      gap: spacing.sds_12,
      padding: spacing.sds_16,
      backgroundColor: color.bg.primary,
    },
    picture: { width: RESULT_PICTURE.width, gap: spacing.sds_8 },
    texts: { flex: 1, gap: spacing.sds_4 },
    tallTitle: { height: growWithText(40) },
  });
