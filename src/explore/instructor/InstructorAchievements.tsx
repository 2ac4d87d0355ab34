/*
 * Lists an instructor's totals as rows of an icon and a line of text. The exported component picks
 * the fields out of the profile, and Figure formats and draws one row for each, so a new total
 * needs only another Figure with its text key.
 */
import { AppText, type Theme, useStyledTheme, useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import { type PlainTextKey, t } from '#/texts/t';
import { Icon, type IconName } from '#/widgets/older-kit/Icon';
import { Plate } from '#/widgets/Plate';
import type { InstructorProfile } from './instructorApi';

/** What the instructor's teaching comes to, in figures. */
export function InstructorAchievements({ instructor }: { instructor: InstructorProfile }) {
  // The defaults stand in for undefined only. An empty multiplier is dropped when the line is put
  // together.
  const { total_study_time: studyTime = 0, total_study_time_multiplier: multiplier = '' } =
    instructor;
  return (
    <>
      <Figure icon="video" n={instructor.total_count} textKey="instructor.tutorialTitle" />
      <Figure icon="user-group" n={instructor.total_students} textKey="instructor.studentCount" />
      <Figure
        icon="clock-five"
        n={instructor.total_duration}
        textKey="instructor.tutorialMinutes"
      />
      <Figure
        icon="users"
        n={studyTime}
        multiplier={multiplier}
        textKey="instructor.minutiteStudentInClass"
      />
    </>
  );
}

interface FigureProps {
  icon: IconName;
  /**
   * A missing total is shown as 0; the row isn't left out.
   */
  n?: number;
  multiplier?: string;
  textKey: PlainTextKey;
}

function Figure({ icon, n = 0, multiplier, textKey }: FigureProps) {
  const { color } = useTheme();
  const styles = useStyledTheme(createFigureStyles);
  // Number, multiplier and text are joined with single spaces. Filtering first matters for the
  // rows without a multiplier: their three parts become two, with no double space between them.
  return (
    <View style={styles.row}>
      <Plate size={40} color="brandLight" radius={8}>
        <Icon name={icon} size={20} color={color.icon.brand} />
      </Plate>
      <AppText variant="Title_sm" style={styles.text}>
        {[formatPrice(n), multiplier, t(textKey)].filter(Boolean).join(' ')}
      </AppText>
    </View>
  );
}

const createFigureStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_12 },
    text: { flex: 1 },
  });
