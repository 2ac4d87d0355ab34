import type { PlainTextKey } from '#/texts/t';
import type { AnswerResult } from '../content/AnswerVerdict';
import type { Exam, ExamAnswerFeedback } from '../examApi';

export type ExamState =
  /** No question is asked yet. */
  | 'notStarted'
  /** A quiz was left at a question earlier. */
  | 'resumable'
  | 'inExam'
  /** A quiz tells how an answer was, before the next question. */
  | 'readyForNextQuestion'
  /** The same, after the last question. */
  | 'finished'
  | 'done';

/** What the server's record means for the screen. `goesOn` when a question is shown without asking. */
export function getExamState(exam: Exam, goesOn: boolean): ExamState {
  if (exam.exam_result) return 'done';
  if (!exam.question) return 'notStarted';
  return goesOn ? 'inExam' : 'resumable';
}

/** All options of a question name it; the record itself doesn't. */
export const getQuestionId = ({ answers }: Exam) => answers?.[0]?.exam_question_id;

const QUESTION_STATES: ExamState[] = ['inExam', 'readyForNextQuestion', 'finished'];
export const isAtQuestion = (state: ExamState) => QUESTION_STATES.includes(state);

/** Without both numbers no further question is known of. */
export const hasMoreQuestions = ({ number, question_count }: Exam) =>
  Boolean(number && question_count && number < question_count);

export const isLastQuestion = ({ number, question_count }: Exam) => number === question_count;

/** In percent; the question that is asked counts as reached. */
export const getProgress = ({ number, question_count }: Exam) =>
  number && question_count ? (number / question_count) * 100 : 0;

export const countAnswered = ({ number = 1 }: Exam) => Math.max(number - 1, 0);

/** Without a score it isn't. */
export const isExamPassed = ({ final_score = -1, min_point = 0 }: Exam) => final_score >= min_point;

/** How an option is marked once a quiz has judged the answer; not at all when it said nothing. */
export function judgeOption(
  id: number,
  submittedAnswerId: number,
  { right_answer }: ExamAnswerFeedback = {},
): AnswerResult | undefined {
  if (right_answer === undefined) return;
  if (id === right_answer) return 'correct';
  return id === submittedAnswerId ? 'wrong' : undefined;
}

/** What the one button of a quiz does next. */
export function getButtonTextKey(state: ExamState, isLast: boolean): PlainTextKey {
  switch (state) {
    case 'resumable':
      return 'exam.continueExam';
    case 'inExam':
      return isLast ? 'exam.answerAndCheckAnswer' : 'exam.submitAnswerAndNext';
    case 'readyForNextQuestion':
      return 'exam.nextQuestion';
    case 'finished':
      return 'exam.finish';
    default:
      return 'exam.startExam';
  }
}
