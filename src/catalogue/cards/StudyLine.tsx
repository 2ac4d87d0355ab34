/*
 * Turns the progress of a course into one of three lines: an invitation to start at 0, a check
 * mark at 100 and a ring for what lies between.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { ProgressRing } from '#/widgets/ProgressRing';
import { getProgress } from './courseFacts';

/** How far the user is in a course that they may study. */
export function StudyLine({ course }: { course: ProductCard }) {
  const styles = useStyledTheme(createStudyLineStyles);
  const progress = getProgress(course);
  // getProgress rounds, so a course watched for 0.4 percent still counts as 0 and gets the
  // invitation.
  if (progress === 0) {
    return (
      <View style={styles.line}>
        <AppText variant="Button_sm" color="brand">
          {t('product.startLearning')}
        </AppText>
        <Icon name="ArrowLeft" size={16} color="brand" />
      </View>
    );
  }
  // Watching a course more than once does not pass 100: a share of 150 comes back as 100, so the
  // comparison holds for it too.
  return (
    <View style={styles.line}>
      {progress === 100 ? (
        <Icon name="CheckcircleFill" size={18} color="success" />
      ) : (
        <ProgressRing progress={progress} />
      )}
      <AppText variant="Body_xsm" color="secondary">
        {t('course.yourProgress', { n: progress })}
      </AppText>
    </View>
  );
}

const createStudyLineStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    line: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_6 },
  });
