/*
 * Shows the card that introduces an exam: picture, title and the facts worth knowing beforehand. A
 * general exam lists questions, time and lowest passing score, a quiz its questions and, if
 * limited, its time. When the exam can be resumed, a strip below tells how far the user got.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import type { Exam } from '../examApi';
import { examIllustrations } from './examIllustrations';
import type { ExamScreenState } from './useExamScreen';

/**
 * These fields are picked from the screen's state, so their types follow it; the exam is asked for
 * separately because here it must be present.
 */
interface ExamIntroCardProps
  extends Pick<ExamScreenState, 'isGeneral' | 'examState' | 'examTitle' | 'answeredCount'> {
  exam: Exam;
}

/** What awaits the user, before the first question or the next one. */
export function ExamIntroCard({
  isGeneral,
  exam,
  examState,
  examTitle,
  answeredCount,
}: ExamIntroCardProps) {
  const styles = useStyledTheme(createExamCardStyles);

  // The defaults step in for undefined fields alone. A time of 0 hides the line for a quiz, while
  // a general exam shows it as it is. An empty title falls back to examTitle, as does a missing
  // one.
  const { title, question_count = 0, time_minute = 0, min_point = 0 } = exam;
  // The value is a component, and its capital letter is what lets JSX render it as one.
  const Picture = examIllustrations[isGeneral ? 'generalIntro' : 'quizIntro'];
  // The strip uses the same count: with 10 questions and an answeredCount of 4 its text gets n = 4
  // and m = 10.
  const questions = t('exam.question', { n: question_count });
  const time = t('exam.examTime', { time: time_minute });

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <Picture width={200} height={120} />
        <AppText role="heading" variant="Headline_sm" textAlign="center">
          {title || examTitle}
        </AppText>
        {isGeneral ? (
          <View style={styles.facts}>
            <View style={styles.row}>
              <AppText color="secondary">{questions}</AppText>
              <View style={styles.divider} />
              <AppText color="secondary">{time}</AppText>
            </View>
            <AppText color="secondary" textAlign="center">
              {t('exam.examMinScore', { score: min_point })}
            </AppText>
          </View>
        ) : (
          <View style={styles.facts}>
            <AppText color="secondary">{questions}</AppText>
            {!!time_minute && <AppText color="secondary">{time}</AppText>}
          </View>
        )}
      </View>
      {examState === 'resumable' && (
        <View style={styles.strip}>
          <Icon name="InfocircleFill" size={20} color="info" />
          <AppText variant="Body_sm" style={styles.stripText}>
            {t('exam.previouslyAnswered', { n: answeredCount, m: question_count })}
          </AppText>
        </View>
      )}
    </ScrollView>
  );
}

/**
 * Exported, so a change to these styles can reach beyond this card.
 */
export const createExamCardStyles = ({ border, color, radius, spacing }: Theme) => {
  // Shared by the facts row and the strip. Without "as const" the values would widen to string and
  // no longer fit the style types.
  const row = { flexDirection: 'row-reverse', alignItems: 'center' } as const;
  return StyleSheet.create({
    content: {
      gap: spacing.sds_20,
      width: '100%',
      maxWidth: 560,
      alignSelf: 'center',
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_24,
    },
    card: {
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_24,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
    loading: { minHeight: 280 },
    facts: { alignItems: 'center' },
    row: { ...row, flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing.sds_12 },
    divider: { width: 1, height: 16, backgroundColor: color.border.hover },
    strip: {
      ...row,
      gap: spacing.sds_8,
      padding: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.infoLight,
    },
    stripText: { flex: 1 },
  });
};
