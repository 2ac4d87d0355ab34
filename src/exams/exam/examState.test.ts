/*
 * Checks the pure rules of examState with small tables, each row giving a partial record and what
 * it must mean. The rows lean on the edges, where a field is missing, empty or just equal to its
 * limit.
 */
import {
  getExamState,
  getProgress,
  hasMoreQuestions,
  isExamPassed,
  judgeOption,
} from './examState';

// The first row has a question too, so it proves that a result outweighs it. An exam_result of 0
// counts as none.
test.each([
  ['a result', { exam_result: 1, question: '<p>؟</p>' }, false, 'done'],
  ['no question', { question_count: 3, exam_result: 0 }, true, 'notStarted'],
  ['an empty question', { question: '' }, true, 'notStarted'],
  ['a question to go on with', { question: '<p>؟</p>' }, true, 'inExam'],
  ['a question that was left earlier', { question: '<p>؟</p>' }, false, 'resumable'],
])('a record with %s', (_, exam, goesOn, expected) => {
  expect(getExamState(exam, goesOn)).toBe(expected);
});

test.each([
  ['in the middle', { number: 2, question_count: 4 }, 50, true],
  ['at the end', { number: 4, question_count: 4 }, 100, false],
  ['at a place that the server leaves out', { question_count: 4 }, 0, false],
])('an exam %s', (_, exam, progress, goesOn) => {
  expect([getProgress(exam), hasMoreQuestions(exam)]).toEqual([progress, goesOn]);
});

// Without a score -1 is compared with 0 and fails; without a pass mark 0 meets 0 and passes.
test.each([
  ['at the pass mark', { final_score: 60, min_point: 60 }, true],
  ['without a score', { min_point: 0 }, false],
  ['without a pass mark', { final_score: 0 }, true],
])('an exam %s', (_, exam, expected) => {
  expect(isExamPassed(exam)).toBe(expected);
});

test.each([
  ['a right answer', 1, { right_answer: 1 }, ['correct', undefined, undefined]],
  ['a wrong answer', 2, { right_answer: 1 }, ['correct', 'wrong', undefined]],
  ['an answer that nobody judged', 2, {}, [undefined, undefined, undefined]],
])('the options after %s', (_, submittedId, feedback, expected) => {
  expect([1, 2, 3].map((id) => judgeOption(id, submittedId, feedback))).toEqual(expected);
});
