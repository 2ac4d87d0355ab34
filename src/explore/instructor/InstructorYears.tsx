/*
 * Shows a centred sentence on a tinted band, with the number of years and its unit filled into a
 * translated text and the marked stretch set in another style.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/texts/MarkedText';
import { t } from '#/texts/t';
import { AppText } from '#/widgets/older-kit/AppText';

/** How long a school would need to teach as many. */
export function InstructorYears({ years }: { years?: number }) {
  const styles = useStyledTheme(createInstructorYearsStyles);
  // Covers both a missing figure and 0, so that no band and no padding are left on the page.
  if (!years) return null;
  return (
    <View style={styles.band}>
      <AppText variant="Caption01" color="onBackground" textAlign="center">
        <MarkedText
          textKey="instructor.learningTime"
          values={{ year: `${years} ${t('profile.year')}` }}
          elements={{
            bold: (stretch) => (
              <AppText variant="Caption04" color="primary">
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
