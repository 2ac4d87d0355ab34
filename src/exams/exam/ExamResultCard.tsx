/*
 * Shows how an exam ended, once its state is 'done'. ExamResultCard picks one of two bodies: a
 * final exam tells its score and whether it was passed, a quiz only how many answers were right.
 * Both bodies build their texts first, then give the same strings to useReadOut and to the page,
 * so what is read out and what is seen can't drift apart.
 */
import { AppText, useStyledTheme } from 'design-system';
import { useReadOut } from 'design-system/foundation';
import { ScrollView, View } from 'react-native';
import { t } from '#/texts/t';
import { PageSpinner } from '#/widgets/PageSpinner';
import type { Exam } from '../examApi';
import { createExamCardStyles } from './ExamIntroCard';
import { examIllustrations } from './examIllustrations';
import { isExamPassed } from './examState';

interface ExamResultCardProps {
  isGeneral: boolean;
  exam?: Exam;
}

export function ExamResultCard({ isGeneral, exam }: ExamResultCardProps) {
  const styles = useStyledTheme(createExamCardStyles);

  // ExamScreen mounts the card on showResult alone, so the record may be absent. The style hook
  // stands above this return because hooks must run in the same order on each render.
  if (!exam) return null;
  // Until the server has counted, the record says nothing about the answers.
  if (!exam.exam_result) {
    // The screen turns to 'done' before the last record is fetched, and this spinner bridges that
    // request.
    return (
      <View style={styles.content}>
        <PageSpinner size={32} style={[styles.card, styles.loading]} />
      </View>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.card}>
        {isGeneral ? <FinalResult exam={exam} /> : <QuizResult exam={exam} />}
      </View>
    </ScrollView>
  );
}

function FinalResult({ exam }: { exam: Exam }) {
  // A missing score is shown as 0, but isExamPassed reads it as -1, so such an exam fails even
  // with a pass mark of 0.
  const { final_score = 0, min_point = 0 } = exam;
  const isPassed = isExamPassed(exam);
  const Picture = examIllustrations[isPassed ? 'generalPass' : 'generalFail'];
  const title = t(isPassed ? 'exam.examSuccess' : 'exam.examFailed');
  const score = t('exam.yourScore', { score: final_score });
  useReadOut(`${title}\n${score}`);
  return (
    <>
      <Picture width={230} height={140} />
      <AppText role="heading" variant="Headline_sm" textAlign="center">
        {title}
      </AppText>
      <AppText variant="Title_lg" color={isPassed ? 'success' : 'danger'} textAlign="center">
        {score}
      </AppText>
      {!isPassed && (
        <AppText color="secondary" textAlign="center">
          {t('exam.examNeedScore', { score: min_point })}
        </AppText>
      )}
    </>
  );
}

function QuizResult({ exam }: { exam: Exam }) {
  const title = t('exam.examDone');
  const answers = describeAnswers(exam);
  useReadOut(`${title}\n${answers}`);
  return (
    <>
      <examIllustrations.quizResult width={230} height={140} />
      <AppText role="heading" variant="Headline_sm" textAlign="center">
        {title}
      </AppText>
      <AppText color="secondary" textAlign="center">
        {answers}
      </AppText>
    </>
  );
}

function describeAnswers({ count_right_answer = 0, question_count = 0 }: Exam): string {
  // The first test keeps 0 of 0 from being praised as all correct. With 5 questions, 5 right
  // answers give the praise, 0 the text for none, and 3 the text with n 3 and m 5.
  if (question_count > 0 && count_right_answer === question_count) {
    return t('exam.allCorrectAnswers');
  }
  if (count_right_answer === 0) return t('exam.zeroAnswersCount');
  return t('exam.answersCount', { n: count_right_answer, m: question_count });
}
