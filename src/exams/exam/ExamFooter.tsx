/*
 * Picks the buttons under an exam from its state and kind, and wires them to the actions of the
 * exam screen. Each set is a small component that receives the whole screen state, and FooterRow
 * lays it out.
 */
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { FooterButton, FooterRow } from '../content/FooterRow';
import { isExamPassed } from './examState';
import type { ExamScreenState } from './useExamScreen';

interface ExamFooterProps {
  screen: ExamScreenState;
}

/** The ways on from where the user stands. */
export function ExamFooter({ screen }: ExamFooterProps) {
  // The sets are constants of the module, so the same state gives the same component and React
  // keeps its buttons between renders. Components created inside this function would be mounted
  // anew each time.
  const Buttons = chooseFooter(screen);
  return (
    <FooterRow>
      <Buttons screen={screen} />
    </FooterRow>
  );
}

/**
 * The kind of exam matters when it is done and while it runs; starting and resuming look the same
 * for both.
 */
function chooseFooter({ examState, isGeneral }: ExamScreenState) {
  switch (examState) {
    case 'done':
      return isGeneral ? FinalDoneFooter : QuizDoneFooter;
    case 'notStarted':
      return NotStartedFooter;
    case 'resumable':
      return ResumableFooter;
    // Covers the states of a running exam, among them 'inExam' and 'readyForNextQuestion'. A state
    // added later also lands here unless it gets a case.
    default:
      return isGeneral ? GeneralExamFooter : QuizProgressFooter;
  }
}

/**
 * Passed as style, this replaces the flex of FooterButton, so the back button no longer shares the
 * row equally and the other one fills the rest.
 */
const styles = StyleSheet.create({
  // Half as wide as the way on, but never too narrow for its words.
  back: { flexShrink: 0, minWidth: '32%', paddingHorizontal: 0 },
});

const QuizDoneFooter = ({ screen }: ExamFooterProps) => (
  <>
    <FooterButton
      title={t('exam.reviewExam')}
      appearance="outline"
      onPress={screen.handleReviewExam}
    />
    <FooterButton
      title={t('exam.nextLesson')}
      iconLeft="ArrowLeft2"
      onPress={screen.handleNextLesson}
    />
  </>
);

/**
 * The certificate is offered for a passed exam alone. A failed one, or an exam that is not there,
 * leads to the retry button.
 */
const FinalDoneFooter = ({ screen }: ExamFooterProps) =>
  screen.exam && isExamPassed(screen.exam) ? (
    <FooterButton
      title={t('certificate.getCertificate')}
      iconRight="Medal"
      onPress={screen.openPreCertificate}
    />
  ) : (
    <FooterButton
      title={t('exam.retryExam')}
      appearance="outline"
      iconRight="Refreshright"
      inProgress={screen.retryExamLoading}
      onPress={screen.retryExam}
    />
  );

const NotStartedFooter = ({ screen }: ExamFooterProps) => (
  <FooterButton
    title={t('exam.startExam')}
    inProgress={screen.actionLoading}
    onPress={screen.startExam}
  />
);

const ResumableFooter = ({ screen }: ExamFooterProps) => (
  <>
    <FooterButton title={t('exam.continueExam')} onPress={screen.continueExam} />
    <FooterButton
      title={t('exam.restartExam')}
      appearance="text"
      iconRight="Refreshright"
      inProgress={screen.retryExamLoading}
      onPress={screen.retryExam}
    />
  </>
);

/** There is nothing to send yet. */
const lacksAnswer = ({ actionLoading, examState, selectedAnswerId }: ExamScreenState) =>
  !actionLoading && examState === 'inExam' && selectedAnswerId === -1;

/**
 * Going back is blocked on question 1 and during a request. Sending is blocked while
 * selectedAnswerId is -1 in the state 'inExam'. During a request lacksAnswer gives false, so the
 * button shows its progress and not the disabled look.
 */
const GeneralExamFooter = ({ screen }: ExamFooterProps) => (
  <>
    <FooterButton
      title={t('exam.prevQuestionF')}
      appearance="textAction"
      iconRight="ArrowRight2"
      style={styles.back}
      disabled={screen.actionLoading || screen.exam?.number === 1}
      onPress={screen.goToPrevQuestion}
    />
    <FooterButton
      title={t('exam.submitAnswerAndNext')}
      disabled={lacksAnswer(screen)}
      inProgress={screen.actionLoading}
      onPress={screen.answerQuestion}
    />
  </>
);

/**
 * One button serves the whole quiz: its text and action come from the screen, which must keep them
 * in step with examState. Between questions there is no answer to wait for, so lacksAnswer does
 * not disable it there.
 */
const QuizProgressFooter = ({ screen }: ExamFooterProps) => {
  const isBetweenQuestions = screen.examState === 'readyForNextQuestion';
  return (
    <FooterButton
      title={screen.buttonText}
      appearance={isBetweenQuestions ? 'outline' : 'filled'}
      iconLeft={isBetweenQuestions ? 'ArrowLeft2' : undefined}
      disabled={lacksAnswer(screen)}
      inProgress={screen.actionLoading}
      onPress={screen.onButtonPress}
    />
  );
};
