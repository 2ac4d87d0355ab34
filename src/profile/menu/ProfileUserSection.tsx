/*
 * Shows the user's name beside a fixed icon, with the email below it if there is one.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { Plate } from '#/widgets/Plate';

interface ProfileUserSectionProps {
  name: string;
  /**
   * Missing and empty are treated alike: the line is left out.
   */
  email?: string;
}

/** Who is signed in. */
export function ProfileUserSection({ name, email }: ProfileUserSectionProps) {
  const styles = useStyledTheme(createUserSectionStyles);
  // The double negation turns an empty email into false, since React Native takes strings only
  // inside a text element. Persian digits are switched off for the email, which has to be read as
  // it is written.
  return (
    <View style={styles.row}>
      <Plate size={48} color="tertiary">
        <Icon name="ProfileFill" size={24} color="tertiary" />
      </Plate>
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

/**
 * A minimum height, so the row can still grow with larger text.
 */
const createUserSectionStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      minHeight: spacing.sds_48,
    },
    texts: { flex: 1, gap: spacing.sds_4 },
  });
