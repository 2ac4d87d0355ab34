import type { Question } from '#/core/records/Question';
import { canBeEdited, changePost, findPost, removePost } from './posts';

const questions: Question[] = [
  { id: 1 },
  {
    id: 2,
    answers_count: 2,
    replies: [{ id: 3, replies: [{ id: 4, content: 'deep' }] }],
  },
];

test('a reply is found at any depth, with the question above it', () => {
  const found = findPost(questions, { id: 4, kind: 'reply', parentId: 2 });
  expect([found?.post.content, found?.question.id]).toEqual(['deep', 2]);
  expect(findPost(questions, { id: 4, kind: 'question' })).toBeUndefined();
});

test('a changed reply leaves the other questions as they are', () => {
  const changed = changePost(questions, 4, () => ({ content: 'new' }));
  expect(changed[0]).toBe(questions[0]);
  expect(changed[1]?.replies?.[0]?.replies).toEqual([{ id: 4, content: 'new' }]);
});

test('a removed reply is counted no more, and a removed question takes its replies along', () => {
  const [, question] = removePost(questions, { id: 4, kind: 'reply', parentId: 2 });
  expect(question).toEqual({ id: 2, answers_count: 1, replies: [{ id: 3, replies: [] }] });
  expect(removePost(questions, { id: 2, kind: 'question' })).toEqual([{ id: 1 }]);
});

test.each([
  [{ isUserQuestion: true }, true],
  [{ isUserQuestion: true, editable: false }, false],
  [{ editable: true }, false],
])('%j can be edited: %s', (told, expected) => {
  expect(canBeEdited({ id: 1, ...told })).toBe(expected);
});
