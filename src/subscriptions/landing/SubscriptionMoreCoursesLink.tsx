import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';

interface SubscriptionMoreCoursesLinkProps {
  label: string;
  onPress: () => void;
}

export function SubscriptionMoreCoursesLink({ label, onPress }: SubscriptionMoreCoursesLinkProps) {
  const styles = useStyledTheme(createMoreCoursesLinkStyles);
  return (
    <Pressable role="link" hitSlop={8} onPress={onPress} style={styles.link}>
      <Icon name="ArrowLeft2" size={16} color="brand" />
      <AppText variant="Title_sm" color="brand">
        {label}
      </AppText>
    </Pressable>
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
