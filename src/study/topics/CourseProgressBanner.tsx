/*
 * Draws a progress bar beside a button for the certificate, on a strip that can be pressed as a
 * whole. The strip and the button call the same onPress, so it makes no difference to the parent
 * which of them was hit.
 */
import { AppButton, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';
import type { Course } from '#/core/records/Course';
import { t } from '#/texts/t';
import { useCourseProgress } from '../progress/lessonProgress';

interface CourseProgressBannerProps {
  course: Course;
  onPress: () => void;
}

/** How much of the way to the certificate is done. */
export function CourseProgressBanner({ course, onPress }: CourseProgressBannerProps) {
  const styles = useStyledTheme(createCourseProgressBannerStyles);
  // The strip is kept from screen readers and the Tab key, since the button inside offers the same
  // action under a title; otherwise that action would be met twice, once without a name.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.banner}>
      <CourseProgressBar course={course} />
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

/** By itself, as the only part that another percent draws again. */
const CourseProgressBar = ({ course }: { course: Course }) => (
  <ProgressBar progress={useCourseProgress(course)} backgroundColor="light" />
);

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
