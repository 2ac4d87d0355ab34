/*
 * Draws one question of a finished exam as a pressable row with its verdict. The verdict has two
 * outcomes here, so a question left unanswered shows as wrong. The row keeps no state and reports
 * a press by index.
 */
import { Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ExamResultQuestion } from '#/core/records/ExamFullResult';
import { AnswerVerdict } from '../content/AnswerVerdict';
import { RenderExam } from '../content/RenderExam';
import { isAnsweredRight } from './answerResults';

interface ExamReviewItemProps {
  question: ExamResultQuestion;
  /**
   * Place in the full list of questions, counted from 0. It is handed back unchanged, and the
   * question screen opens at that same place.
   */
  itemIndex: number;
  onPress: (itemIndex: number) => void;
}

export function ExamReviewItem({ question, itemIndex, onPress }: ExamReviewItemProps) {
  const styles = useStyledTheme(createExamReviewItemStyles);
  return (
    <Pressable role="button" onPress={() => onPress(itemIndex)} style={styles.item}>
      <RenderExam content={question.question} fontFamily="demibold" />
      <View style={styles.status}>
        <AnswerVerdict result={isAnsweredRight(question) ? 'correct' : 'wrong'} />
        <Icon name="ArrowLeft2" size={20} color="secondary" />
      </View>
    </Pressable>
  );
}

/**
 * In a left-to-right layout, row-reverse puts the verdict at the right edge and the arrow at the
 * left, pointing outwards.
 */
const createExamReviewItemStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    item: {
      gap: spacing.sds_12,
      padding: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
    },
    status: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
  });
