/*
 * Turns the flags on answers into a verdict on the question and a mark for each answer.
 */
import type { ExamResultAnswer, ExamResultQuestion } from '#/core/records/ExamFullResult';
import type { AnswerResult } from '../content/AnswerVerdict';

/** A question that was skipped counts as answered wrongly. */
export const isAnsweredRight = ({ answers = [] }: ExamResultQuestion) =>
  answers.some(({ right_answer, user_answer }) => right_answer && user_answer);

/**
 * The right answer is marked even if it was not chosen.
 */
export function getAnswerResult(answer: ExamResultAnswer): AnswerResult | undefined {
  if (answer.right_answer) return 'correct';
  return answer.user_answer ? 'wrong' : undefined;
}
