import { AppText, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/widgets/links/Link';

interface CertificateCardProps {
  title?: string;
  picture: ReactNode;
  onPress: () => void;
  /** What stands under the title. */
  children: ReactNode;
}

/** A row of the list, whether of a certificate or of a course that leads to one. */
export function CertificateCard({ title, picture, onPress, children }: CertificateCardProps) {
  const styles = useStyledTheme(createCertificateListItemStyles);
  return (
    <Link onPress={onPress} style={styles.card}>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.texts}>
        <AppText variant="Title_sm" numberOfLines={2}>
          {title}
        </AppText>
        <View style={styles.foot}>{children}</View>
      </View>
    </Link>
  );
}

const createCertificateListItemStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row-reverse',
      gap: spacing.sds_12,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    picture: {
      width: 112,
      height: 84,
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded8,
    },
    texts: { flex: 1, justifyContent: 'space-between', gap: spacing.sds_4 },
    foot: { gap: spacing.sds_4 },
  });
