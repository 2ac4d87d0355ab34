/*
 * Draws one answer option as a pressable card with a radio mark and the option's HTML. While
 * answering, a press passes the option's id to the parent, which owns the selection. In result
 * mode presses are off and the card takes the colours of its verdict.
 */
import { commonStyles, Icon, Radio, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import type { ExamAnswerOption } from '../examApi';
import { type AnswerResult, AnswerVerdict } from './AnswerVerdict';
import { RenderExam } from './RenderExam';

interface ExamSelectProps {
  answer: Pick<ExamAnswerOption, 'id' | 'answer'>;
  selected: boolean;
  onPress?: (id: number) => void;
  /** Shows how the answer was, and takes no presses. */
  disableSelectMode?: boolean;
  /**
   * Undefined leaves the option uncoloured. The value doubles as a style name, so AnswerResult and
   * the keys 'correct' and 'wrong' below must stay the same.
   */
  answerResult?: AnswerResult;
}

/** One option of a question. */
export function ExamSelect({
  answer,
  selected,
  onPress,
  disableSelectMode = false,
  answerResult,
}: ExamSelectProps) {
  // The order in the style list matters: the verdict comes after the selection, so its border and
  // background win. A wrong option that the user chose is both selected and 'wrong' and ends up in
  // the danger colours, with the verdict under its text. The right option that was not chosen
  // turns green but gets no verdict line.
  const styles = useStyledTheme(createExamSelectStyles);
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      disabled={disableSelectMode}
      onPress={() => onPress?.(answer.id)}
      style={[styles.card, selected && styles.selected, answerResult && styles[answerResult]]}
    >
      <View style={styles.row}>
        <AnswerIndicator
          selected={selected}
          isResult={disableSelectMode}
          answerResult={answerResult}
        />
        <View style={commonStyles.flex1}>
          <RenderExam content={answer.answer} lineHeight={28} textWeight="400" />
        </View>
      </View>
      {disableSelectMode && selected && answerResult && <AnswerVerdict result={answerResult} />}
    </Pressable>
  );
}

interface AnswerIndicatorProps extends Pick<ExamSelectProps, 'selected' | 'answerResult'> {
  isResult: boolean;
}

function AnswerIndicator({ selected, isResult, answerResult }: AnswerIndicatorProps) {
  const styles = useStyledTheme(createExamSelectStyles);
  // The chosen option already has an icon in its verdict line, so the mark is dropped and the text
  // moves into its place.
  if (isResult && selected) return null;
  // Points out the right option to a user who chose another; here the icon is the sole sign, so it
  // carries a label.
  if (isResult && answerResult === 'correct') {
    return (
      <View role="img" aria-label={t('exam.rightAnswer')} style={styles.indicator}>
        <Icon name="CheckcircleFill" size={24} color="success" />
      </View>
    );
  }
  // The card itself has the radio role and the checked state. The drawn radio is therefore hidden
  // from screen readers, and lets touches through to the card.
  return (
    <View aria-hidden pointerEvents="none" style={styles.indicator}>
      <Radio selected={selected} disabled={isResult} />
    </View>
  );
}

/**
 * The 28 of the indicator is the lineHeight given to RenderExam above; change them together or the
 * mark slips off the first line.
 */
const createExamSelectStyles = ({ border, color, growWithText, radius, size, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_8,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    selected: { borderColor: color.border.brand, backgroundColor: color.bg.brandLight },
    correct: { borderColor: color.border.success, backgroundColor: color.bg.successLight },
    wrong: { borderColor: color.border.danger, backgroundColor: color.bg.dangerLight },
    row: { flexDirection: 'row-reverse', alignItems: 'flex-start', gap: spacing.sds_8 },
    // As high as the first line of the text.
    indicator: {
      alignItems: 'center',
      justifyContent: 'center',
      width: size.sds_24,
      height: growWithText(28),
    },
  });
