/*
 * Drives an exam page: it reads the server's record, turns it into an ExamState and offers the
 * actions that move it on. Each action goes through useAction and mostly ends in loadState, the
 * one place that stores a record. Some steps set the state themselves, such as a quiz's verdict,
 * which the record doesn't tell. The choice of an option lives beside the record and is dropped
 * when another question arrives. Coming back to the page reads the record again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { HttpError, isCanceled } from '#/core/http/HttpError';
import { isAccepted } from '#/core/http/isAccepted';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Failure } from '#/core/requests/Failure';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { t } from '#/texts/t';
import { useSheets } from '#/widgets/sheets/useSheets';
import { type Exam, type ExamAnswerFeedback, examApi } from '../examApi';
import { navigateToNextCourseStep } from '../navigateToNextCourseStep';
import {
  countAnswered,
  type ExamState,
  getButtonTextKey,
  getExamState,
  getProgress,
  getQuestionId,
  hasMoreQuestions,
  isAtQuestion,
  isLastQuestion,
} from './examState';

/** No option's id. */
const NONE = -1;

interface Choice {
  /** The option that would be sent. */
  selectedAnswerId: number;
  /** The option that a quiz has judged. */
  submittedAnswerId: number;
  submittedAnswerResult?: ExamAnswerFeedback;
}

const NO_CHOICE: Choice = {
  selectedAnswerId: NONE,
  submittedAnswerId: NONE,
  submittedAnswerResult: undefined,
};

/** What the server's record means; nothing when there is none. */
type Outcome = ExamState | 'certified' | 'sameQuestion' | undefined;

/**
 * One value names the open layer, so the three show flags below can't be true together.
 */
type Layer = 'report' | 'preCertificate' | 'exit';

/**
 * An exam as the server tells it: after each step its record is asked for again. A quiz judges every
 * answer at once; a final exam only at its end, and lets the user go back.
 */
export function useExamScreen({ examId, examTitle, course, step }: RootParams['Exam']) {
  const navigation = useAppNavigation();
  // Both must hold; an exam step of another kind is treated as a quiz.
  const isGeneral = step.type === 'exam' && step.info?.type === 'general';
  const [exam, setExam] = useState<Exam>();
  const [failure, setFailure] = useState<Failure>({});
  const [examState, setExamState] = useState<ExamState>('notStarted');
  const [choice, setChoice] = useState(NO_CHOICE);
  const [isBootstrapping, setIsBootstrapping] = useState(true);
  const { sheet: openLayer, open, close } = useSheets<Layer>();
  /** A quiz that was left earlier asks before it goes on, unless it was started or continued here. */
  const isStartedHere = useRef(false);
  const questionId = exam && getQuestionId(exam);

  // Resolves to nothing when the reply isn't accepted, and then leaves record, state and choice as
  // they were.
  async function loadState(params?: { start: 1 }): Promise<Outcome> {
    const reply = await examApi.getOrUpdateState(examId, params).fetch();
    if (!isAccepted(reply)) return;
    const record = reply.data ?? {};
    // Comes before any state is set, since the page is being replaced and nothing of the exam
    // should flash up.
    if (record.certificate_id) {
      navigation.replace('Certificate', { certId: record.certificate_id });
      return 'certified';
    }
    // Set only after the start was accepted, and before the state is derived: otherwise a quiz
    // started just now would come out as 'resumable' and ask again.
    if (params?.start) isStartedHere.current = true;
    const state = getExamState(record, isGeneral || isStartedHere.current);
    setExam(record);
    setExamState(state);
    if (state !== 'inExam') return state;
    // `questionId` is still the one from the render that began this request, although setExam has
    // run. The same question keeps the choice, so leaving the page and returning doesn't lose a
    // selected option.
    if (questionId && getQuestionId(record) === questionId) return 'sameQuestion';
    setChoice(NO_CHOICE);
    return state;
  }

  async function update(params?: { start: 1 }): Promise<Outcome> {
    const state = await loadState(params);
    // The record that ends an exam may come before its score is counted.
    if (state === 'done' && examState !== 'done') return loadState();
    return state;
  }

  async function submitAnswer(): Promise<Outcome> {
    if (!exam || !questionId) return;
    const { selectedAnswerId } = choice;
    const answer = { exam_id: examId, question_id: questionId, answer_id: selectedAnswerId };
    const reply = await examApi.submitAnswer(answer).fetch();
    // A final exam gets no verdict, and a refused answer leaves the position in doubt; both take
    // the next state from the record.
    if (!isAccepted(reply) || isGeneral) return update();
    // `exam` is still the question just answered: 2 of 4 leads to the next one, 4 of 4 to
    // 'finished'.
    setExamState(hasMoreQuestions(exam) ? 'readyForNextQuestion' : 'finished');
    setChoice({
      selectedAnswerId: NONE,
      submittedAnswerId: selectedAnswerId,
      submittedAnswerResult: reply.data,
    });
  }

  async function answerQuestionOnce(): Promise<Outcome> {
    try {
      return await submitAnswer();
    } catch (error) {
      if (isCanceled(error)) throw error;
      // An answer may arrive and its reply be lost. A second one would be refused for ever.
      const outcome = await update().catch(() => undefined);
      // An error that isn't worth retrying is still thrown, though the record has been read again
      // by then. A lost reply is forgiven only if the record has moved on. The same question means
      // that the answer never counted, and no outcome that nobody knows.
      const isLost = error instanceof HttpError && isWorthRetrying(error);
      if (!isLost || !outcome || outcome === 'sameQuestion') throw error;
      return outcome;
    }
  }

  async function finish() {
    // Set ahead of the request so that the result card shows its spinner. Both ways of failing go
    // back to 'finished', where the button offers the step again.
    setExamState('done');
    try {
      const outcome = await loadState();
      if (!outcome) setExamState('finished');
      return outcome;
    } catch (error) {
      setExamState('finished');
      throw error;
    }
  }

  async function stepBack() {
    const reply = await examApi.backStepExam(examId, exam?.number ?? NONE).fetch();
    return isAccepted(reply) ? update() : undefined;
  }

  const { run, isRunning } = useAction((request: () => Promise<Outcome>) => request(), {
    // Without an exam the page has room to say why.
    onError: exam ? undefined : (error) => setFailure(error as Failure),
  });

  const { run: retryExam, isRunning: retryExamLoading } = useAction(async () => {
    if (!isAccepted(await examApi.retry(examId).fetch())) return;
    // Forgets the earlier start, so a quiz whose record already has a question comes back as
    // 'resumable'.
    isStartedHere.current = false;
    setExamState('notStarted');
    setChoice(NO_CHOICE);
    await loadState();
  });

  const look = useLatestCallback(async () => {
    // A certificate takes the exam's place before any of it was seen.
    if ((await run(update)) !== 'certified') setIsBootstrapping(false);
  });
  useFocusEffect(
    useCallback(() => {
      // The braces drop the promise, as a focus effect may return nothing but a cleanup function.
      look();
    }, [look, examId]),
  );

  const startExam = () => run(() => update({ start: 1 }));
  const answerQuestion = () => run(answerQuestionOnce);

  // Needs no request: the question came with the record that made the quiz 'resumable'. The flag
  // keeps later reads from asking again.
  function continueExam() {
    isStartedHere.current = true;
    setExamState('inExam');
  }

  function onButtonPress() {
    switch (examState) {
      case 'notStarted':
        return startExam();
      case 'resumable':
        return continueExam();
      case 'inExam':
        return answerQuestion();
      case 'readyForNextQuestion':
        isStartedHere.current = true;
        return run(update);
      case 'finished':
        return run(finish);
    }
  }

  const showIntro = examState === 'notStarted' || examState === 'resumable';

  return {
    examId,
    examTitle,
    isGeneral,
    exam,
    examState,
    ...choice,
    isBootstrapping,
    /** Why there is no exam. */
    failure,
    reload() {
      setIsBootstrapping(true);
      look();
    },
    actionLoading: isRunning || retryExamLoading,
    retryExamLoading,
    questionId,
    progress: exam ? getProgress(exam) : 0,
    answeredCount: exam ? countAnswered(exam) : 0,
    isLastQuestion: !!exam && isLastQuestion(exam),
    buttonText: t(getButtonTextKey(examState, !!exam && isLastQuestion(exam))),
    showIntro,
    showResult: !showIntro && examState === 'done',
    showQuestion: !showIntro && isAtQuestion(examState),

    startExam,
    continueExam,
    retryExam,
    answerQuestion,
    onButtonPress,
    goToPrevQuestion: () => run(stepBack),
    handleAnswerSelect(id: number) {
      // What is on its way can't be changed any more.
      if (!isRunning) setChoice({ ...choice, selectedAnswerId: id });
    },
    handleReviewExam: () => navigation.replace('ReviewExam', { examId, course, step }),
    handleNextLesson: () => navigateToNextCourseStep(navigation, course, step),

    showReportModal: openLayer === 'report',
    openReportModal: () => open('report'),
    closeReportModal: () => close('report'),
    showPreCertificate: openLayer === 'preCertificate',
    openPreCertificate: () => open('preCertificate'),
    closePreCertificate: () => close('preCertificate'),
    showExitSheet: openLayer === 'exit',
    closeExitSheet: () => close('exit'),
    // Asks first at a question, also while a quiz shows its verdict; the intro and the result are
    // left at once.
    goBack: () => (isAtQuestion(examState) ? open('exit') : navigation.goBack()),
    confirmExit() {
      close();
      navigation.goBack();
    },
  };
}

export type ExamScreenState = ReturnType<typeof useExamScreen>;
