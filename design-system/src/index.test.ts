import * as kit from './index';

test('the surface grows or shrinks only on purpose', () => {
  expect(Object.keys(kit)).toHaveLength(51);
});
