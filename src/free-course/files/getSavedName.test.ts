/*
 * Checks that a saved name keeps its query, and is empty for a folder, a step up, a backslash or
 * no address.
 */
import { getSavedName } from './getSavedName';

test.each([
  ['a plain one', 'https://a.ir/files/notes.pdf', 'notes.pdf'],
  ['one with a query', 'https://a.ir/files/notes.pdf?v=2', 'notes.pdf?v=2'],
  ['one of a folder', 'https://a.ir/files/', ''],
  ['one that leads up', 'https://a.ir/files/..', ''],
  ['one with a folder of another system', 'https://a.ir/files/..\\notes.pdf', ''],
  ['none', undefined, ''],
])('the file name of an address: %s', (_, address, name) => {
  expect(getSavedName(address)).toBe(name);
});
