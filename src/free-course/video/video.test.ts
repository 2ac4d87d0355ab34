/*
 * Checks the helpers behind the video: the addresses for the two qualities, the key moment that
 * belongs to a time, and the picture shown before playing. Each table names its case in the first
 * column and the expected result in the last ones.
 */
import { aCourse } from '#/catalogue/course/aCourse';
import { findKeyMoment } from './findKeyMoment';
import { getCoverImage } from './getCoverImage';
import { getPlayerUrl } from './getPlayerUrl';

// An empty address counts as missing. With '' for the lowest and 'h' for the best, sdUrl passes
// over the lowest and the absent middle one and ends at 'h'.
test.each([
  ['one address', { online_link: 'm' }, 'm', 'm'],
  ['only the best', { online_link_480: '', online_link_1080: 'h' }, 'h', 'h'],
  ['the lowest and the best', { online_link_480: 'l', online_link_1080: 'h' }, 'l', 'h'],
  ['the lower two', { online_link_480: 'l', online_link: 'm' }, 'l', 'm'],
  ['the upper two', { online_link: 'm', online_link_1080: 'h' }, 'm', 'h'],
  ['none', {}, '', ''],
])('a lesson with %s', (_, lesson, sdUrl, hdUrl) => {
  expect(getPlayerUrl(lesson)).toEqual({ sdUrl, hdUrl });
});

// The moments start at 5, 60 and 120. At 60 the first has ended and the second needs a later time,
// so there is no place; at 61 it is 1. The last one includes its own start and has no end, so 120
// and 500 both give 2.
test.each([
  ['before the first one', 4, undefined],
  ['in the first one', 30, 0],
  ['where the second one begins', 60, undefined],
  ['in the second one', 61, 1],
  ['where the last one begins', 120, 2],
  ['long after', 500, 2],
])('the key moment %s', (_, time, place) => {
  expect(
    findKeyMoment(
      [5, 60, 120].map((start_seconds) => ({ start_seconds })),
      time,
    ),
  ).toBe(place);
});

test('a lesson without key moments has none to mark', () => {
  expect(findKeyMoment([], 10)).toBeUndefined();
});

// The film's address ends in a query, which must not hide its .mp4.
test.each([
  ['its own picture', { '720': 'https://a.ir/still.jpg' }, 'https://a.ir/still.jpg'],
  [
    'the picture of the course in place of a film',
    { '720': 'https://a.ir/1.mp4?a=b' },
    'https://a.ir/c.png',
  ],
  ['the picture of the course', undefined, 'https://a.ir/c.png'],
])('a video waits behind %s', (_, cover_video, picture) => {
  const { product } = aCourse({ cover_video, png_image: 'https://a.ir/c.png' });
  expect(getCoverImage(product)).toBe(picture);
});
