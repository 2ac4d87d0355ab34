/*
 * Checks the pure functions behind the category picker, with two small categories as data. The
 * first test follows ticks as they are set and removed; the table checks which category the picker
 * opens in for given chips.
 */
import type { Category } from '#/core/records/Category';
import { noTicks, subjectsOf, tickAll, tickSubject, ticksFromChips } from './categoryTicks';

const languages: Category = {
  id: 1,
  childs: [
    { id: 11, name: 'انگلیسی' },
    { id: 12, name: 'آلمانی' },
  ],
};
const arts: Category = { id: 2, childs: [{ id: 21, name: 'نقاشی' }] };
/**
 * The cast only tells the compiler how many subjects there are, so it must be kept in step with
 * the childs above.
 */
const [english, german] = subjectsOf(languages) as [Subject, Subject];
const [painting] = subjectsOf(arts) as [Subject];
type Subject = ReturnType<typeof subjectsOf>[number];

test('the row for all stands for every subject, but not the other way round', () => {
  const all = tickAll(noTicks, [english, german], true);
  expect(all).toMatchObject({ isAllTicked: true, ticked: [english, german] });
  expect(tickSubject(all, german, false)).toMatchObject({ isAllTicked: false, ticked: [english] });
  expect(tickAll(all, [english, german], false)).toEqual(noTicks);

  // The same two subjects are ticked as in the first step, yet isAllTicked stays false because
  // tickAll was never called.
  const oneByOne = tickSubject(tickSubject(noTicks, english, true), german, true);
  expect(oneByOne).toMatchObject({ isAllTicked: false, ticked: [english, german] });
});

// The first chip decides the category: painting before german gives parentId 2. There, two chips
// against one subject leave isAllTicked false, while german and english match the two subjects of
// category 1. A null place expects null itself.
test.each([
  ['nothing chosen', [], null],
  ['a subject', [german], { parentId: 1, isAllTicked: false }],
  ['all of a category', [german, english], { parentId: 1, isAllTicked: true }],
  ['subjects of two categories', [painting, german], { parentId: 2, isAllTicked: false }],
  ['a subject that is gone', [{ ...german, id: 99 }], null],
])('the picker opens with %s', (_, chips, place) => {
  expect(ticksFromChips([languages, arts], chips)).toEqual(place && { ...place, ticked: chips });
});
