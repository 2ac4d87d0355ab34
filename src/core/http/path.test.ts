/*
 * Puts ids, slugs and broken pieces between fixed texts, to show that the address keeps its four
 * segments whatever is inserted.
 */
import { path } from './path';

// `..%2Fuser%2Fprofile` is decoded once and encoded again, so its slashes stay %2F; `%2e%2e`
// decodes to two dots and becomes the dash.
test.each([
  ['an id', 1234, 'v1/product/1234/show'],
  ['a Persian slug', 'آموزش', 'v1/product/%D8%A2%D9%85%D9%88%D8%B2%D8%B4/show'],
  [
    'a slug that is encoded already',
    '%D8%A2%D9%85%D9%88%D8%B2%D8%B4',
    'v1/product/%D8%A2%D9%85%D9%88%D8%B2%D8%B4/show',
  ],
  ['a slug with a query behind it', 'react?page=2#top', 'v1/product/react/show'],
  ['a per cent sign that encodes nothing', '100%', 'v1/product/100%25/show'],
  ['a way out', '..%2Fuser%2Fprofile', 'v1/product/..%2Fuser%2Fprofile/show'],
  ['a step up', '..', 'v1/product/-/show'],
  ['an encoded step up', '%2e%2e', 'v1/product/-/show'],
  ['nothing', '', 'v1/product/-/show'],
  ['half a character', '\ud83d', 'v1/product/-/show'],
])('%s stays one segment', (_, piece, address) => {
  expect(path`v1/product/${piece}/show`).toBe(address);
});
