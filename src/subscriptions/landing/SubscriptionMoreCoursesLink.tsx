/*
 * Draws a small link with an arrow before its label, and leaves both the text and the action to
 * the parent.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import { Link } from '#/widgets/links/Link';

interface SubscriptionMoreCoursesLinkProps {
  label: string;
  onPress: () => void;
}

export function SubscriptionMoreCoursesLink({ label, onPress }: SubscriptionMoreCoursesLinkProps) {
  const styles = useStyledTheme(createMoreCoursesLinkStyles);
  // The text and the icon are small targets for a finger, so `hitSlop` asks for 8 more on each
  // side without moving the layout.
  return (
    <Link hitSlop={8} onPress={onPress} style={styles.link}>
      <Icon name="ArrowLeft2" size={16} color="brand" />
      <AppText variant="Title_sm" color="brand">
        {label}
      </AppText>
    </Link>
  );
}

const createMoreCoursesLinkStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    link: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_4,
      paddingHorizontal: spacing.sds_8,
    },
  });
