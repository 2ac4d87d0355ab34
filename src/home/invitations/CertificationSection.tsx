/*
 * Shows a card with a picture, two texts and a button that opens the course list narrowed to
 * certificates. The card itself is a plain View, so only the button reacts to a press. Its handler
 * comes from the small hook below the component.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { t } from '#/texts/t';
import { CertificatePicture } from './CertificatePicture';

/** Points to the courses that end with a certificate. */
export function CertificationSection() {
  const { onViewCoursesPress } = useCertificationSection();
  const styles = useStyledTheme(createCertificationSectionStyles);
  return (
    <View style={styles.card}>
      <CertificatePicture />
      <View style={styles.texts}>
        <AppText variant="Headline_sm">
          {t('home.certification.titlePrefix')}{' '}
          <AppText variant="Headline_sm" color="brand">
            {t('home.certification.titleHighlight')}
          </AppText>
        </AppText>
        <AppText variant="Body_sm" color="secondary">
          {t('home.certification.descriptionLine1')}
          {'\n'}
          {t('home.certification.descriptionLine2')}
        </AppText>
        <AppButton
          title={t('home.certification.viewCourses')}
          onPress={onViewCoursesPress}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * Calls another hook, so it must run unconditionally on each render. What useSeeAll returns is
 * passed to the button as its press handler.
 */
const useCertificationSection = () => ({
  onViewCoursesPress: useSeeAll({ certificateType: 'with' }),
});

/**
 * With flex: 1 the texts take the width that the picture leaves, and wrap there. The button sets
 * its own alignSelf, so it keeps to one end instead of stretching across the column.
 */
const createCertificationSectionStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      marginTop: spacing.sds_32,
      marginBottom: spacing.sds_16,
      marginHorizontal: spacing.sds_12,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded16,
    },
    texts: { flex: 1 },
    button: { alignSelf: 'flex-end', marginTop: spacing.sds_12 },
  });
