import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/texts/MarkedText';
import { t } from '#/texts/t';

/** How long a school would need to teach as many. */
export function InstructorYears({ years }: { years?: number }) {
  const styles = useStyledTheme(createInstructorYearsStyles);
  if (!years) return null;
  return (
    <View style={styles.band}>
      <AppText variant="Body_sm" textAlign="center">
        <MarkedText
          textKey="instructor.learningTime"
          values={{ year: `${years} ${t('profile.year')}` }}
          elements={{
            bold: (stretch) => (
              <AppText variant="Title_sm" color="brand">
                {stretch}
              </AppText>
            ),
          }}
        />
      </AppText>
    </View>
  );
}

const createInstructorYearsStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({ band: { padding: spacing.sds_16, backgroundColor: color.bg.brandLight } });
