/*
 * Pins down which file names and MIME types come out of awkward addresses and names.
 */
import { getFileNameOf, getMimeType } from './fileNames';

// The disguised one decodes to `../../databases\.hidden.db`. Cutting at both kinds of slash leaves
// `.hidden.db`, and without its leading dot `hidden.db`.
test.each([
  ['a query', 'https://a.ir/files/notes.pdf?token=1/2', 'notes.pdf'],
  [
    'Persian digits and letters',
    'https://a.ir/%D8%AF%D8%B1%D8%B3%20%DB%B1%DB%B2.zip',
    'درس 12.zip',
  ],
  ['folders in disguise', 'https://a.ir/..%2F..%2Fdatabases%5C.hidden.db', 'hidden.db'],
  ['a stray percent sign', 'https://a.ir/100%.pdf', '100%.pdf'],
  ['nothing but dots', 'https://a.ir/..', ''],
  ['no name', 'https://a.ir/files/', ''],
])('an address with %s gives a plain file name', (_, address, name) => {
  expect(getFileNameOf(address)).toBe(name);
});

// `constructor` exists on every plain object, so a lookup in one would find it.
test.each([
  ['report.PDF', 'application/pdf'],
  ['report', 'application/octet-stream'],
  ['report.constructor', 'application/octet-stream'],
])('the type of %s', (name, type) => {
  expect(getMimeType(name)).toBe(type);
});
