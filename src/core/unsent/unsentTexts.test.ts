/*
 * Follows the copies of two picked files through writing, refusal, closing and acceptance of one
 * text.
 */
import { File, Paths } from 'expo-file-system';
import { bringHere, isFileThere } from '#/platform/pickedFile';
import { unsentTexts } from './unsentTexts';

test('the copy of a picked file stays while its text may be wanted back, and no longer', async () => {
  const picked = new File(Paths.document, 'receipt.pdf');
  picked.create();
  const pick = () => bringHere({ uri: picked.uri, name: 'receipt.pdf' });
  const [first, second] = [await pick(), await pick()];
  const findCopies = async () => {
    // A timer turn lets pending promise callbacks finish before the files are looked up.
    await new Promise((resolve) => setTimeout(resolve));
    return [first, second].filter(isFileThere);
  };
  const key = '1 letter';
  const send = (files: object[], isAccepted: boolean) =>
    unsentTexts.send(key, { files }, Promise.resolve(isAccepted), new AbortController());

  unsentTexts.write(key, { files: [first, second] });
  unsentTexts.write(key, { files: [first] });
  // The second write no longer names the second file, so its copy went.
  expect(await findCopies()).toEqual([first]);

  // Once refused, the text as sent is kept beside the edited one, so emptying the files and
  // leaving brings the first back.
  await send([first], false);
  unsentTexts.write(key, { files: [] });
  unsentTexts.leave(key);
  expect(await findCopies()).toEqual([first]);

  await send([first], true);
  expect(await findCopies()).toEqual([]);
  // Only copies are removed, not the file the user picked.
  expect(picked.exists).toBe(true);
});
