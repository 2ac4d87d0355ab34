import { AppButton, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';
import { t } from '#/texts/t';

interface CourseProgressBannerProps {
  /** In percent. */
  progress: number;
  onPress: () => void;
}

/** How much of the way to the certificate is done. */
export function CourseProgressBanner({ progress, onPress }: CourseProgressBannerProps) {
  const styles = useStyledTheme(createCourseProgressBannerStyles);
  return (
    <Pressable onPress={onPress} style={styles.banner}>
      <ProgressBar progress={progress} backgroundColor="light" />
      <AppButton
        title={t('certificate.certificate')}
        appearance="textAction"
        size="sm"
        iconRight="Medal"
        onPress={onPress}
      />
    </Pressable>
  );
}

const createCourseProgressBannerStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_12,
      paddingVertical: spacing.sds_8,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.brandLight,
    },
  });
