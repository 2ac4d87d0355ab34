/*
 * Draws the bar above an exam: back button, centred title and, opposite the back button, either
 * the report button or a way to the next lesson. A thin progress line can lie along its lower
 * edge. It keeps no state and passes presses to its callbacks.
 */
import { AppButton, IconButton, ProgressBar, type Theme, useStyledTheme } from 'design-system';
import { TitleText } from 'design-system/foundation';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { type ExamState, isAtQuestion } from './examState';

interface ExamHeaderProps {
  title: string;
  examState: ExamState;
  /** In percent. */
  progress: number;
  showProgress: boolean;
  /**
   * A wish, not a guarantee: the button also needs a state in which isAtQuestion holds.
   */
  showReport: boolean;
  nextLessonLabel?: string;
  onBack: () => void;
  onReport: () => void;
  onNextLesson?: () => void;
}

export function ExamHeader({
  title,
  examState,
  progress,
  showProgress,
  showReport,
  nextLessonLabel,
  onBack,
  onReport,
  onNextLesson,
}: ExamHeaderProps) {
  const styles = useStyledTheme(createExamHeaderStyles);
  // Label and callback are both required; an empty label counts as none. When the report button
  // can be shown it takes the place of this one, but the sides keep the wide measure.
  const hasNextLesson = Boolean(nextLessonLabel && onNextLesson);

  return (
    <View style={styles.header}>
      <View style={[styles.side, hasNextLesson && styles.wideSide]}>
        <IconButton icon="ArrowRight" accessibilityLabel={t('common.back')} onPress={onBack} />
      </View>
      <TitleText variant="Title_lg" numberOfLines={1} textAlign="center" style={styles.title}>
        {title}
      </TitleText>
      <View style={[styles.side, styles.leftSide, hasNextLesson && styles.wideSide]}>
        {showReport && isAtQuestion(examState) ? (
          <IconButton
            icon="DangerCircle"
            accessibilityLabel={t('exam.reportProblemInQuestion')}
            onPress={onReport}
          />
        ) : (
          hasNextLesson && (
            <AppButton
              title={nextLessonLabel}
              appearance="text"
              size="sm"
              style={styles.nextLesson}
              onPress={onNextLesson}
            />
          )
        )}
      </View>
      {showProgress && <ProgressBar progress={progress} height={2} style={styles.progress} />}
    </View>
  );
}

/**
 * The row runs from right to left, so the first side, with the back button, is at the right edge.
 * The least width applies to an empty side too, otherwise the title would move off centre when
 * there is nothing to show at the left. The progress line is positioned absolutely and lies over
 * the bottom of the bar, so showing it does not shift the content.
 */
const createExamHeaderStyles = ({ border, color, size, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      height: size.sds_56,
      paddingHorizontal: spacing.sds_16,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.divider,
      backgroundColor: color.bg.primary,
    },
    side: { minWidth: size.sds_40, alignItems: 'flex-end' },
    leftSide: { alignItems: 'flex-start' },
    // Both are as wide, so that the title stays in the middle.
    wideSide: { width: 112, maxWidth: 140 },
    nextLesson: { paddingHorizontal: 0 },
    title: { flex: 1 },
    progress: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  });
