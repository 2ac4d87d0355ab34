/*
 * Draws an icon and a line of text in one colour that tell whether an answer was correct.
 */
import { AppText, Icon } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';

export type AnswerResult = 'correct' | 'wrong';

/**
 * These are text keys, not finished texts. ExamQuestion translates the same ones for reading out,
 * so what is heard matches what is shown.
 */
export const VERDICTS = {
  correct: 'exam.correctAnswer',
  wrong: 'exam.inCorrectAnswer',
} as const;

/** How the user's answer was. */
export function AnswerVerdict({ result }: { result: AnswerResult }) {
  const isCorrect = result === 'correct';
  const color = isCorrect ? 'success' : 'danger';
  return (
    <View style={styles.row}>
      <Icon name={isCorrect ? 'CheckcircleFill' : 'CloseSquareFill'} size={20} color={color} />
      <AppText variant="Title_sm" color={color}>
        {t(VERDICTS[result])}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 4 },
});
