/*
 * Lays out the exam page from what useExamScreen returns and keeps no state of its own. Under the
 * header stands one of four bodies: the failure with its retry, the intro, the result or the
 * question. The footer comes with the record, while the report modal and the two sheets stay
 * mounted and are shown by flags. Taps go back to the hook's functions, which ask the server and
 * change the state that picks the body.
 */
import { commonStyles } from 'design-system';
import { View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { FailurePlaceholder } from '#/widgets/FailurePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { ExamPreCertificateSheet } from '../pre-certificate/ExamPreCertificateSheet';
import { ExamReportModal } from '../report/ExamReportModal';
import { ExamFooter } from './ExamFooter';
import { ExamHeader } from './ExamHeader';
import { ExamIntroCard } from './ExamIntroCard';
import { ExamQuestion } from './ExamQuestion';
import { ExamResultCard } from './ExamResultCard';
import { useExamScreen } from './useExamScreen';

/** A quiz or the final exam of a course. */
export function ExamScreen({ route }: ScreenProps<'Exam'>) {
  const screen = useExamScreen(route.params);
  // The question is keyed by its number below, so each new number mounts a fresh ExamQuestion and
  // nothing it holds is carried over. Its result mode is for quizzes alone: it is on when a quiz
  // is at a question but no longer 'inExam', that is, once an answer was judged.
  const { exam, examState, isGeneral, showQuestion } = screen;

  // While this spinner stands, the header, modal and sheets aren't mounted either. It returns on a
  // reload after a failure, and it stays when a certificate replaces the page.
  if (screen.isBootstrapping) return <PageSpinner size={32} />;
  return (
    <>
      <ExamHeader
        title={(showQuestion && (screen.examTitle || exam?.title)) || t('exam.examLabel')}
        examState={examState}
        progress={screen.progress}
        showProgress={showQuestion}
        showReport={showQuestion}
        nextLessonLabel={examState === 'resumable' ? t('exam.goToNextLesson') : undefined}
        onBack={screen.goBack}
        onReport={screen.openReportModal}
        onNextLesson={screen.handleNextLesson}
      />
      <View style={commonStyles.flex1}>
        {!exam && <FailurePlaceholder failure={screen.failure} onRetryPress={screen.reload} />}
        {exam && screen.showIntro && <ExamIntroCard {...screen} exam={exam} />}
        {screen.showResult && <ExamResultCard isGeneral={isGeneral} exam={exam} />}
        {showQuestion && exam && (
          <ExamQuestion
            key={exam.number}
            exam={exam}
            showResultMode={!isGeneral && examState !== 'inExam'}
            onAnswerSelect={screen.handleAnswerSelect}
            selectedAnswerId={screen.selectedAnswerId}
            submittedAnswerId={screen.submittedAnswerId}
            answerResult={screen.submittedAnswerResult}
          />
        )}
      </View>
      {exam && <ExamFooter screen={screen} />}
      <ExamReportModal
        visible={screen.showReportModal}
        onClose={screen.closeReportModal}
        examId={screen.examId}
        questionId={screen.questionId ?? -1}
      />
      <ExamPreCertificateSheet
        visible={screen.showPreCertificate}
        onClose={screen.closePreCertificate}
        examId={screen.examId}
      />
      <ConfirmationSheet
        visible={screen.showExitSheet}
        title={t('exam.exit')}
        description={t('exam.exitExamConfirm')}
        acceptButton={{ title: t('exam.exitExam'), onPress: screen.confirmExit }}
        rejectButton={{ title: t('exam.continueExam'), onPress: screen.closeExitSheet }}
      />
    </>
  );
}
