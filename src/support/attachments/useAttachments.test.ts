/*
 * Tests joining by size, and then the whole hook with a picker that answers late. The second test
 * opens the picker, changes the list meanwhile, and only then lets the files arrive.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type DocumentPickerResult, getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { showErrorMessage } from '#/core/messages';
import type { PickedFile } from '#/platform/pickedFile';
import { joinFiles, useAttachments } from './useAttachments';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
// Only the showing of the error is replaced; the other exports stay real.
jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showErrorMessage: jest.fn(),
}));

const file = (name: string, size?: number) => ({ uri: `file:///${name}`, name, size });
const namesOf = (files: PickedFile[]) => files.map(({ name }) => name);

test.each([
  ['up to four million bytes together are kept', 3_000_000, ['a', 'b', 'c']],
  ['one byte more, and all are dropped, the earlier ones included', 3_000_001, []],
])('%s', (_, size, expected) => {
  expect(namesOf(joinFiles([file('a', 1_000_000)], [file('b', size), file('c')]))).toEqual(
    expected,
  );
});

test('what can be read joins the files that are there by then, and the rest is named', async () => {
  let arrive: (picked: DocumentPickerResult) => void = () => {};
  // The promise stays open until `arrive` is called, which leaves time for the rerender in
  // between.
  jest.mocked(getDocumentAsync).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  // Only `new` is created on the disk, so the two pictures can't be read.
  new File(Paths.document, 'new').create();
  const assets = ['x.png', 'new', 'y.png'].map((name) => ({
    uri: `${Paths.document.uri}${name}`,
    name,
    lastModified: 0,
  }));
  const onChange = jest.fn();
  const { result, rerender } = renderHook(
    (files: PickedFile[]) => useAttachments(files, onChange),
    { initialProps: [file('removed'), file('kept')] },
  );
  // `void` drops the promise, so `act` doesn't wait for a picker that is still open.
  act(() => void result.current.attach());
  expect(result.current.isAttaching).toBe(true);
  rerender([file('kept')]);
  await act(async () => arrive({ assets, canceled: false }));
  // One call with `kept` and `new` proves that the latest list was used, not the one from the
  // start.
  expect(onChange.mock.calls.map(([files]) => namesOf(files))).toEqual([['kept', 'new']]);
  expect(showErrorMessage).toHaveBeenCalledWith(expect.stringContaining('«x.png»، «y.png»'));
});
