/*
 * Pins the three results of reading a banner's link, which are a route with its parameters, an
 * address passed on unchanged, or null for an unknown route, and the inputs that must throw
 * instead.
 */
import { readBannerLink } from './readBannerLink';

const read = (url?: string) => readBannerLink({ file: '', url });

// The prefix must match exactly, so a capital letter or a leading space makes the link an outside
// address. Null parameters are dropped at both depths, and "toString" is no route because only own
// keys of ScreenKeys count.
test.each([
  ['app:{"screenKey":"Festival","params":{"festivalId":3}}', ['Festival', { festivalId: 3 }]],
  ['app:{"screenKey":"Subscription"}', ['Subscription', {}]],
  [
    'app:{"screenKey":"Explore","params":{"filters":{"categories":[{"id":1049}],"costType":"free"}}}',
    ['Explore', { filters: { categories: [{ id: 1049 }], costType: 'free' } }],
  ],
  [
    'app:{"screenKey":"Explore","params":{"sortBy":null,"filters":{"categories":null}}}',
    ['Explore', { filters: {} }],
  ],
  ['app:{"screenKey":"Kitchen"}', null],
  ['app:{"screenKey":"toString"}', null],
  ['app:{"params":{}}', null],
  ['https://sorvenda.org/blog', 'https://sorvenda.org/blog'],
  ['App:{"screenKey":"Festival"}', 'App:{"screenKey":"Festival"}'],
  [' app:{"screenKey":"Festival"}', ' app:{"screenKey":"Festival"}'],
])('the link %s', (url, expected) => {
  expect(read(url)).toEqual(expected);
});

// Covers broken JSON, a missing link and parameters of the wrong kind.
test.each([
  'app:festival',
  'app:null',
  'app:',
  'app:{"screenKey":"Festival","params":"learning-festival"}',
  'app:{"screenKey":"Festival","params":{"festivalId":{"slug":"a"}}}',
  'app:{"screenKey":"Notes","params":{"course":{}}}',
  'app:{"screenKey":"Image","params":{"images":"https://sorvenda.org/a.png"}}',
  'app:{"screenKey":"Explore","params":{"filters":{"categories":1049}}}',
  undefined,
])('the unreadable link %s', (url) => {
  expect(() => read(url)).toThrow();
});
