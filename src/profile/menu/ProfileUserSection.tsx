import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

interface ProfileUserSectionProps {
  name: string;
  email?: string;
}

/** Who is signed in. */
export function ProfileUserSection({ name, email }: ProfileUserSectionProps) {
  const styles = useStyledTheme(createUserSectionStyles);
  return (
    <View style={styles.row}>
      <View style={styles.avatar}>
        <Icon name="ProfileFill" size={24} color="tertiary" />
      </View>
      <View style={styles.texts}>
        <AppText variant="Title_md_medium">{name}</AppText>
        {!!email && (
          <AppText
            variant="Body_xsm"
            color="secondary"
            forcePersianNumbers={false}
            numberOfLines={1}
          >
            {email}
          </AppText>
        )}
      </View>
    </View>
  );
}

const createUserSectionStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      minHeight: spacing.sds_48,
    },
    avatar: {
      width: spacing.sds_48,
      height: spacing.sds_48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.full,
      backgroundColor: color.bg.tertiary,
    },
    texts: { flex: 1, gap: spacing.sds_4 },
  });
