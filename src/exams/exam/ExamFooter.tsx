import { AppButton, commonStyles } from 'design-system';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { FooterRow } from '../content/FooterRow';
import { isExamPassed } from './examState';
import type { ExamScreenState } from './useExamScreen';

interface ExamFooterProps {
  screen: ExamScreenState;
}

/** The ways on from where the user stands. */
export function ExamFooter({ screen }: ExamFooterProps) {
  const Buttons = chooseFooter(screen);
  return (
    <FooterRow>
      <Buttons screen={screen} />
    </FooterRow>
  );
}

function chooseFooter({ examState, isGeneral }: ExamScreenState) {
  switch (examState) {
    case 'done':
      return isGeneral ? FinalDoneFooter : QuizDoneFooter;
    case 'notStarted':
      return NotStartedFooter;
    case 'resumable':
      return ResumableFooter;
    default:
      return isGeneral ? GeneralExamFooter : QuizProgressFooter;
  }
}

const { flex1 } = commonStyles;

const styles = StyleSheet.create({
  // Half as wide as the way on, but never too narrow for its words.
  back: { flexShrink: 0, minWidth: '32%', paddingHorizontal: 0 },
});

const QuizDoneFooter = ({ screen }: ExamFooterProps) => (
  <>
    <AppButton
      title={t('exam.reviewExam')}
      appearance="outline"
      size="xlg"
      style={flex1}
      onPress={screen.handleReviewExam}
    />
    <AppButton
      title={t('exam.nextLesson')}
      iconLeft="ArrowLeft2"
      size="xlg"
      style={flex1}
      onPress={screen.handleNextLesson}
    />
  </>
);

const FinalDoneFooter = ({ screen }: ExamFooterProps) =>
  screen.exam && isExamPassed(screen.exam) ? (
    <AppButton
      title={t('certificate.getCertificate')}
      iconRight="Medal"
      size="xlg"
      style={flex1}
      onPress={screen.openPreCertificate}
    />
  ) : (
    <AppButton
      title={t('exam.retryExam')}
      appearance="outline"
      iconRight="Refreshright"
      size="xlg"
      style={flex1}
      inProgress={screen.retryExamLoading}
      onPress={screen.retryExam}
    />
  );

const NotStartedFooter = ({ screen }: ExamFooterProps) => (
  <AppButton
    title={t('exam.startExam')}
    size="xlg"
    style={flex1}
    inProgress={screen.actionLoading}
    onPress={screen.startExam}
  />
);

const ResumableFooter = ({ screen }: ExamFooterProps) => (
  <>
    <AppButton
      title={t('exam.continueExam')}
      size="xlg"
      style={flex1}
      onPress={screen.continueExam}
    />
    <AppButton
      title={t('exam.restartExam')}
      appearance="text"
      iconRight="Refreshright"
      size="xlg"
      style={flex1}
      inProgress={screen.retryExamLoading}
      onPress={screen.retryExam}
    />
  </>
);

/** There is nothing to send yet. */
const lacksAnswer = ({ actionLoading, examState, selectedAnswerId }: ExamScreenState) =>
  !actionLoading && examState === 'inExam' && selectedAnswerId === -1;

const GeneralExamFooter = ({ screen }: ExamFooterProps) => (
  <>
    <AppButton
      title={t('exam.prevQuestionF')}
      appearance="textAction"
      iconRight="ArrowRight2"
      size="xlg"
      style={styles.back}
      disabled={screen.actionLoading || screen.exam?.number === 1}
      onPress={screen.goToPrevQuestion}
    />
    <AppButton
      title={t('exam.submitAnswerAndNext')}
      size="xlg"
      style={flex1}
      disabled={lacksAnswer(screen)}
      inProgress={screen.actionLoading}
      onPress={screen.answerQuestion}
    />
  </>
);

const QuizProgressFooter = ({ screen }: ExamFooterProps) => {
  const isBetweenQuestions = screen.examState === 'readyForNextQuestion';
  return (
    <AppButton
      title={screen.buttonText}
      appearance={isBetweenQuestions ? 'outline' : 'filled'}
      iconLeft={isBetweenQuestions ? 'ArrowLeft2' : undefined}
      size="xlg"
      style={flex1}
      disabled={lacksAnswer(screen)}
      inProgress={screen.actionLoading}
      onPress={screen.onButtonPress}
    />
  );
};
