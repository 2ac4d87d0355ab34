/*
 * Tests both sides of the size limit: 1,000,000 and 3,000,000 fit exactly, one byte more empties
 * the list. `c` has no size and counts as zero.
 */
import { joinFiles } from './attachFiles';

const file = (name: string, size?: number) => ({ uri: `file:///${name}`, name, size });

test.each([
  ['up to four million bytes together are kept', 3_000_000, ['a', 'b', 'c']],
  ['one byte more, and all are dropped, the earlier ones included', 3_000_001, []],
])('%s', (_, size, expected) => {
  const files = joinFiles([file('a', 1_000_000)], [file('b', size), file('c')]);
  expect(files.map(({ name }) => name)).toEqual(expected);
});
