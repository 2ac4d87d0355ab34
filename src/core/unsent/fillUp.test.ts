/*
 * Checks that kept data takes the shape of the empty text, which fills in what is lacking or
 * unreadable, while unknown fields are dropped.
 */
import { fillUp } from './fillUp';

const EMPTY = { message: '', attachment: [], place: { time: 7, lessonId: -1 } };

test.each([
  ['nothing', undefined, {}],
  ['something else', 'سلام', {}],
  ['one without a field', { message: 'سلام' }, { message: 'سلام' }],
  ['unreadable fields', { message: 5, attachment: null, place: [] }, {}],
  ['files that are gone', { attachment: [{ uri: 'blob:1', name: 'رسید.pdf' }, null] }, {}],
  [
    'fields of another time',
    { place: { time: 3, lessonId: 4 }, isUrgent: true },
    { place: { time: 3, lessonId: 4 } },
  ],
])('a text that was kept as %s opens as a whole one', (_, kept, found) => {
  // `found` names only what survives; all else must equal `EMPTY`.
  expect(fillUp(kept, EMPTY)).toEqual({ ...EMPTY, ...found });
});
