/*
 * Heights count in the order attribute, style, default of 300, and are then held between 200 and
 * 450: '100%' parses as 100 and comes out as 200.
 */
import { getFrameHeight } from './getFrameHeight';

test.each([
  [{}, 300],
  [{ height: '315' }, 315],
  [{ height: '315px', style: 'height: 400px' }, 315],
  [{ height: '100%', style: 'height: 400px' }, 200],
  [{ height: '1000' }, 450],
  [{ height: 'auto', style: 'width: 100%; height: 400px' }, 400],
])('the height of a frame with %j', (attributes, expected) => {
  expect(getFrameHeight({ kind: 'box', tag: 'iframe', attributes, blocks: [] })).toBe(expected);
});
