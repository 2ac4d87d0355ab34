/*
 * Checks the topic search: blank text gives the first twelve topics, other text matches names
 * regardless of case and outer spaces.
 */
import { findInterests } from './interests';

const topics = ['Python', 'هنر', ...Array.from({ length: 12 }, (_, index) => `درس ${index}`)].map(
  (name, id) => ({ id, name }),
);

test.each([
  ['', topics.slice(0, 12)],
  ['  ', topics.slice(0, 12)],
  [' THON', [topics[0]]],
  ['درس', topics.slice(2)],
  ['چیزی', []],
])('a search for "%s"', (text, expected) => {
  expect(findInterests(topics, text)).toEqual(expected);
});
