/*
 * Checks the verdict on a question together with the marks on its answers.
 */
import { getAnswerResult, isAnsweredRight } from './answerResults';

const right = { right_answer: true };
/**
 * Carries no flags at all, so absent ones are tested as false.
 */
const wrong = {};
const chosen = { user_answer: true };

test.each([
  ['right', [wrong, { ...right, ...chosen }], true, [undefined, 'correct']],
  ['wrongly', [{ ...wrong, ...chosen }, right], false, ['wrong', 'correct']],
  ['not at all', [wrong, right], false, [undefined, 'correct']],
])('a question that was answered %s', (_, answers, isRight, results) => {
  expect(isAnsweredRight({ answers })).toBe(isRight);
  expect(answers.map(getAnswerResult)).toEqual(results);
});
