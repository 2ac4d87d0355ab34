import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { keepPagesInOrder } from './keepPagesInOrder';

const router = StackRouter({});
const config = {
  routeNames: ['MainStack', 'ProductAccess', 'Explore', 'AuthStack'],
  routeParamList: {},
  routeGetIdList: { ProductAccess: ({ params }: { params?: object }) => JSON.stringify(params) },
};
const params = { productId: 7 };

/** Names of pages, before and after; the course is always the same one. */
test.each([
  ['MainStack ProductAccess Explore', StackActions.push('ProductAccess', params)],
  ['MainStack ProductAccess Explore', CommonActions.navigate('ProductAccess', params)],
  ['MainStack ProductAccess ProductAccess Explore', StackActions.push('ProductAccess', params)],
])(
  'of %s a course that opens again is on top, and the others stay in their order',
  (pages, action) => {
    const { next, former } = act(pages, action);
    expect(next?.routes.map(({ name }) => name)).toEqual(['MainStack', 'Explore', 'ProductAccess']);
    // It is a new one.
    expect(former).not.toContain(next?.routes.at(-1)?.key);
  },
);

test('a page that closes beneath another leaves that one', () => {
  const action = { ...StackActions.pop(), source: '1 AuthStack', target: 'stack' };
  const { next } = act('MainStack AuthStack Explore', action);
  expect(next?.routes.map(({ name }) => name)).toEqual(['MainStack', 'Explore']);
});

function act(pages: string, action: object) {
  const routes = pages.split(' ').map((name, place) => ({
    name,
    key: `${place} ${name}`,
    params: name === 'ProductAccess' ? params : {},
  }));
  const state = {
    ...router.getInitialState(config),
    key: 'stack',
    index: routes.length - 1,
    routes,
  };
  const { getStateForAction } = keepPagesInOrder(router as never);
  const next = getStateForAction?.(state as never, action as never, config);
  return { next, former: routes.map(({ key }) => key) };
}
