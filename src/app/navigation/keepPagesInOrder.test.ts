import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { keepPagesInOrder } from './keepPagesInOrder';

const router = StackRouter({});
const names = ['MainStack', 'ProductAccess', 'Explore'] as const;
const config = {
  routeNames: [...names],
  routeParamList: {},
  routeGetIdList: { ProductAccess: ({ params }: { params?: object }) => JSON.stringify(params) },
};
const params = { productId: 7 };
const state = {
  ...router.getInitialState(config),
  index: 2,
  routes: names.map((name) => ({
    name,
    key: name,
    params: name === 'ProductAccess' ? params : {},
  })),
};

test.each([
  ['pushed', StackActions.push('ProductAccess', params)],
  ['opened by a link', CommonActions.navigate('ProductAccess', params)],
])('pages keep their order when one beneath them is %s', (_, action) => {
  const { getStateForAction } = keepPagesInOrder(router as never);
  const next = getStateForAction?.(state as never, action, config);
  expect(next?.routes.map(({ name }) => name)).toEqual(['MainStack', 'Explore', 'ProductAccess']);
  // It is a new one.
  expect(next?.routes.at(-1)?.key).not.toBe('ProductAccess');
  expect(next?.index).toBe(2);
});
