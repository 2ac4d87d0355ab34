/*
 * Checks that a card names only the first instructor while getInstructorNames joins them all,
 * passing over one without names and leaving no gap for a missing last name.
 */
import { getInstructorNames } from '#/core/product/getInstructorNames';
import { aCard } from './aCard';
import { getInstructorName } from './courseFacts';

const maryam = { first_name: 'مریم', last_name: null };
const ali = { first_name: 'علی', last_name: 'رضایی' };

test.each([
  ['nobody', undefined, '', ''],
  ['someone without a last name', [maryam], 'مریم', 'مریم'],
  ['several', [ali, {}, maryam], 'علی رضایی', 'علی رضایی، مریم'],
])('the names on the card of a course by %s', (_, instructors, first, all) => {
  const card = aCard({ instructors });
  expect([getInstructorName(card), getInstructorNames(card)]).toEqual([first, all]);
});
