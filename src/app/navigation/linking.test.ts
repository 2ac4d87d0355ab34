/*
 * Checks both directions between links and navigation state. Links go through `getStateFromPath`
 * with the app's own link table and are judged by the innermost route they reach; states go
 * through `getAddress` and are judged by the text that comes out. The two lists of cases don't
 * mirror each other, for an address may lose parameters that its page was opened with.
 */
import { getStateFromPath } from '@react-navigation/native';
import { getAddress, linking } from './linking';

/** The route that a link ends on, with its parameters. */
function follow(link: string) {
  let state = getStateFromPath(link, linking.config);
  let route = state?.routes.at(-1);
  // A nested navigator's state hangs on the route that holds it, so the walk takes the last route
  // of each level until one has no state of its own.
  while (route?.state) {
    state = route.state;
    route = state.routes.at(-1);
  }
  return [route?.name, route?.params];
}

// Numbers are parsed for some parameters only: `order_id` becomes 15, while '07' stays text and
// keeps its zero.
test.each([
  ['login', 'Login', undefined],
  ['login?subscriptionPlanId=9', 'Login', { subscriptionPlanId: 9 }],
  ['sorvenda.org', 'Home', undefined],
  ['my-account', 'MyCourses', undefined],
  [
    'orders?order_id=15&id=x&status=true&transaction_id=07&type=subscription&planTitle=x',
    'PaymentStatus',
    { order_id: 15, id: Number.NaN, status: 'true', transaction_id: '07', type: 'subscription' },
  ],
  ['my-account/buy/credit?order_id=3&status=0', 'WalletChargeStatus', { order_id: 3, status: '0' }],
  ['courses/1234', 'ProductInfo', { productId: '1234' }],
  ['how-to-learn/python', 'HowToLearn', { slug: 'python' }],
  ['program/civil', 'Program', { slug: 'civil' }],
  ['explore', 'Explore', undefined],
  ['promotion/yalda', 'Promotion', { slug: 'yalda' }],
])('the link %s', (link, route, params) => {
  expect(follow(link)).toEqual([route, params]);
});

test('a screen opened by a link has the tabs beneath it', () => {
  const state = getStateFromPath('courses/1234', linking.config);
  expect(state?.routes.map((route) => route.name)).toEqual(['MainStack', 'ProductInfo']);
});

// A payment keeps its query, while the filters of a search and the number of somebody signing in
// must not appear.
test.each([
  ['a page that has a link', { name: 'ProductInfo', params: { productId: 7 } }, '/courses/7'],
  [
    'a search',
    { name: 'Explore', params: { showSearch: true, filters: { categories: [{ id: 3 }] } } },
    '/explore',
  ],
  ['the tabs', { name: 'MainStack' }, '/'],
  ['Home', { name: 'MainStack', state: { routes: [{ name: 'Home' }] } }, '/'],
  [
    'the own courses',
    {
      name: 'MainStack',
      state: { routes: [{ name: 'MyCourses', params: { inOfflineMode: true } }] },
    },
    '/my-account',
  ],
  [
    'a bought course that was opened for a lesson',
    { name: 'ProductAccess', params: { productId: 7, videoLesson: { step: {} } } },
    '/courses/7',
  ],
  [
    'a payment',
    { name: 'PaymentStatus', params: { order_id: 5, status: 'true' } },
    '/orders?order_id=5&status=true',
  ],
  [
    'a page that has none',
    {
      name: 'AuthStack',
      state: { routes: [{ name: 'OtpVerification', params: { mobile: '09121234567' } }] },
    },
    '/',
  ],
])('the address of %s', (_, route, address) => {
  expect(getAddress({ routes: [route] })).toBe(address);
});
