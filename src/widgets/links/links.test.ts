/*
 * Follows links along two paths: what an HTML page posts, read by `parseHtmlContentUrl`, and
 * addresses given to `openExternalUrl`, which end either in a navigation action or in a call of
 * `openUrl`. The steps between run for real; only the last ones, `openUrl`, `showSnack` and the
 * dispatch, are replaced and inspected. The mocks of the modules keep their calls from test to
 * test, so a test that compares the whole call list clears it first.
 */
import { CommonActions } from '@react-navigation/native';
import { showSnack } from 'design-system';
import { navigationRef } from '#/core/navigation/navigationRef';
import { openUrl } from '#/platform/openUrl';
import { openExternalUrl } from './openExternalUrl';
import { openLink } from './openLink';
import { parseHtmlContentUrl } from './parseHtmlContentUrl';

// Resolves by default, so a link opens without an error unless a test queues a rejection.
jest.mock('#/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('design-system', () => ({
  ...jest.requireActual('design-system'),
  showSnack: jest.fn(),
}));

const tap = (data: string) => parseHtmlContentUrl({ nativeEvent: { data } });

const freeCourses = {
  startWithSearch: false,
  filters: { productType: [], costType: 'free', publishStatus: 'all' },
};

// The whole address is the key, scheme included: two of these pages are listed under http and the
// others under https.
test.each([
  ['https://sorvenda.org/register', 'AuthStack', undefined],
  ['https://sorvenda.org/login', 'AuthStack', undefined],
  ['http://sorvenda.org/lost-password', 'AuthStack', { screen: 'ForgotPass' }],
  ['https://sorvenda.org/my-account', 'MyCourses', undefined],
  ['http://sorvenda.org/free-courses', 'Explore', freeCourses],
  ['https://sorvenda.org/social-networks', 'ContactUs', undefined],
])('a tap on %s opens %s', (url, screenKey, params) => {
  expect(tap(JSON.stringify({ url }))).toEqual({ isExternal: false, url, screenKey, params });
});

// Near misses of known keys. The last two rows show that an address is looked up as plain text and
// not run as a regular expression.
test.each([
  ['the home page', 'https://sorvenda.org/'],
  ['the beginning of a known page', 'https://sorvenda.org/log'],
  ['the other scheme', 'http://sorvenda.org/login'],
  ['a query', 'https://sorvenda.org/login?next=1'],
  ['a pattern that would match every page', '.*'],
  ['a pattern that would never end', '(.+)+$'],
])('a tap on an address with %s leaves the app', (_, url) => {
  expect(tap(JSON.stringify({ url }))).toEqual({ isExternal: true, url });
});

// The number 5 fails the `typeof` check and becomes an empty url, so callers get a string in every
// case.
test.each([
  ['no JSON', 'hello'],
  ['no address', '{}'],
  ['null', 'null'],
  ['an address that is none', '{"url":5}'],
])('a message that holds %s leads nowhere', (_, message) => {
  expect(tap(message)).toEqual({ isExternal: true, url: '' });
});

const open = (name: string, params: object) => CommonActions.navigate(name, params, { pop: true });
/**
 * An absent or empty `sort` becomes newest.
 */
const search = (filters: object, sortBy = 'newest') =>
  open('Explore', {
    startWithSearch: false,
    sortBy,
    filters: { productType: [], costType: 'all', publishStatus: 'all', ...filters },
  });
const course = (productId: string) => open('ProductInfo', { productId });
const SYSTEM = null;

// In `category_id=12,40` the ids become numbers and the names count from 1. An empty `cost` keeps
// the default and `page` is dropped. `/courses/explore?cost=free` is a search because that pattern
// is tried before the one for courses, while `/explore/` has nothing after its slash and matches
// neither. A slug ends at a slash, `?` or `#` and stays percent-encoded. A bare path does not
// parse as a URL, so it goes outside, completed with the host.
test.each([
  ['https://sorvenda.org/explore?cost=free', search({ costType: 'free' })],
  [
    'https://sorvenda.org/explore/?category_id=12,40&sort=most_sold',
    search(
      {
        categories: [
          { id: 12, name: 'دسته بندی 1' },
          { id: 40, name: 'دسته بندی 2' },
        ],
      },
      'most_sold',
    ),
  ],
  [
    'https://sorvenda.org/explore?type=course,webinar&publish_status=published&cost=&page=2',
    search({ productType: ['course', 'webinar'], publishStatus: 'published' }),
  ],
  ['https://sorvenda.org/courses/explore?cost=free', search({ costType: 'free' })],
  ['https://sorvenda.org/explore/', SYSTEM],
  ['https://sorvenda.org/courses/intro-course', course('intro-course')],
  ['https://other.site/fa/courses/intro-course/', course('intro-course')],
  [
    'https://sorvenda.org/courses/%D8%B7%D8%B1%D8%A7%D8%AD?ref=sms#top',
    course('%D8%B7%D8%B1%D8%A7%D8%AD'),
  ],
  ['https://sorvenda.org/courses/', SYSTEM],
  ['https://sorvenda.org/blog', SYSTEM],
  ['/courses/intro-course', SYSTEM, 'https://sorvenda.org/courses/intro-course'],
  ['sms:+989121234567?body=yes', SYSTEM, null],
])('%s opens in its place', (address, screen, opened: string | null = address) => {
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  jest.mocked(openUrl).mockClear();

  openExternalUrl(address);
  // The flag only forbids leaving the app: a page of the app is dispatched again, an outside
  // address adds no second call.
  openExternalUrl(address, true);

  if (screen) {
    expect(dispatch.mock.calls).toEqual([[screen], [screen]]);
    expect(openUrl).not.toHaveBeenCalled();
  } else {
    expect(dispatch).not.toHaveBeenCalled();
    // A row without a third value expects its own address; null is not replaced by the default and
    // means that nothing opens.
    expect(jest.mocked(openUrl).mock.calls).toEqual(opened ? [[opened]] : []);
  }
  dispatch.mockRestore();
});

test('a link that no app opens says so', async () => {
  jest.mocked(openUrl).mockRejectedValueOnce(new Error('No activity found to handle the intent'));
  openLink('mailto:info@sorvenda.org');
  // The rejection is handled after `openLink` has returned, so the test waits one timer turn. That
  // needs the real clock, which the next test replaces.
  await new Promise((resolve) => setTimeout(resolve));
  expect(showSnack).toHaveBeenCalledWith(
    expect.objectContaining({ text: expect.stringContaining('برنامه‌ای برای باز کردن') }),
  );
});

// The presses fall at 0, 100, 200 and 1200 ms: the second repeats the first too soon, the third
// has another address, and the fourth comes a full second after its twin.
test('a double press opens a link once, a later one opens it again', () => {
  jest.useFakeTimers();
  jest.mocked(openUrl).mockClear();
  const [page, phone] = ['https://sorvenda.org/teaching', 'tel:02112345678'];
  for (const [pause, link] of [
    [0, page],
    [100, page],
    [100, phone],
    [1000, phone],
  ] as const) {
    jest.advanceTimersByTime(pause);
    openLink(link);
  }
  expect(jest.mocked(openUrl).mock.calls).toEqual([[page], [phone], [phone]]);
});
