import type { CourseStep } from '#/core/records/CourseStep';
import { findNextStep, findPreviousStep } from './stepOrder';

const step = (id: number, order: number): CourseStep => ({ id, order, name: '', type: 'lesson' });

const course = {
  original_lessons: [
    { name: 'first', steps: [step(12, 2), step(11, 1)] },
    { name: 'empty', steps: [] },
    { name: 'last', steps: [step(31, 10), step(32, 20)] },
  ],
};

test.each([
  ['the first', 11, undefined, 12],
  ['the last of a chapter', 12, 11, 31],
  ['the last', 32, 31, undefined],
  ['a stranger', 99, undefined, undefined],
])('the neighbours of %s step', (_, id, previous, next) => {
  expect(findPreviousStep(course, { id })?.id).toBe(previous);
  expect(findNextStep(course, { id })?.id).toBe(next);
});

test('the stored order stays', () => {
  findNextStep(course, { id: 11 });
  expect(course.original_lessons[0]?.steps.map(({ id }) => id)).toEqual([12, 11]);
});
