/*
 * Shows one question with its options, either to take an answer or to tell how it was. The
 * selection and the submitted answer belong to the parent: a press goes up through onAnswerSelect
 * and comes back as selectedAnswerId. In result mode judgeOption gives the options their verdicts,
 * and the explanation joins the question.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { useReadOut } from 'design-system/foundation';
import { ScrollView, StyleSheet, View } from 'react-native';
import { plainTextOf } from '#/core/html/plainTextOf';
import { t } from '#/texts/t';
import { VERDICTS } from '../content/AnswerVerdict';
import { column } from '../content/column';
import { ExamSelect } from '../content/ExamSelect';
import { QuestionContent } from '../content/QuestionContent';
import type { Exam, ExamAnswerFeedback } from '../examApi';
import { judgeOption } from './examState';
import { FadingScrollView } from './FadingScrollView';

interface ExamQuestionProps {
  exam: Exam;
  /** Tells how the answer was, in place of taking one. */
  showResultMode: boolean;
  onAnswerSelect: (id: number) => void;
  selectedAnswerId: number;
  submittedAnswerId: number;
  answerResult?: ExamAnswerFeedback;
}

export function ExamQuestion({
  exam,
  showResultMode,
  onAnswerSelect,
  selectedAnswerId,
  submittedAnswerId,
  answerResult,
}: ExamQuestionProps) {
  const styles = useStyledTheme(createExamQuestionStyles);
  // Results are tied to what was sent, not to the current selection. If 7 was submitted and
  // selectedAnswerId is -1 again, option 7 is still the one marked.
  const ownAnswerId = showResultMode ? submittedAnswerId : selectedAnswerId;
  // Undefined while answering, so no option shows a colour before the answer has been given.
  const judge = (id: number) =>
    showResultMode ? judgeOption(id, submittedAnswerId, answerResult) : undefined;
  // The verdict on the submitted option is the verdict on the whole answer.
  const verdict = judge(submittedAnswerId);
  // Reads out the question first and the verdict once there is one. The HTML is reduced to plain
  // text, so that tags are not spoken.
  useReadOut(verdict ? t(VERDICTS[verdict]) : plainTextOf(exam.question ?? ''));

  return (
    <View style={styles.page}>
      {/* It stands still while the options scroll, but a long one must leave them room. */}
      <FadingScrollView style={styles.question} contentContainerStyle={styles.questionContent}>
        <QuestionContent
          number={exam.number}
          question={exam.question}
          description={showResultMode ? answerResult?.description : undefined}
        />
      </FadingScrollView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <View role="radiogroup" style={styles.options}>
          {exam.answers?.map((answer) => (
            <ExamSelect
              key={answer.id}
              answer={answer}
              selected={answer.id === ownAnswerId}
              onPress={onAnswerSelect}
              disableSelectMode={showResultMode}
              answerResult={judge(answer.id)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The question takes its own height up to 60% of the page and scrolls inside beyond that. As it
 * neither grows nor shrinks, a short one leaves the rest to the options and a long list of options
 * cannot squeeze it.
 */
const createExamQuestionStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, paddingTop: spacing.sds_24 },
    question: { flexGrow: 0, flexShrink: 0, maxHeight: '60%' },
    questionContent: { ...column, paddingHorizontal: spacing.sds_16 },
    options: {
      ...column,
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
      paddingBottom: spacing.sds_32,
    },
  });
