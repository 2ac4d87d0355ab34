/*
 * Checks the download on a phone with tasks that never reach the network: `createTask` replaces
 * the start of a new download, and `restore` the return to a half loaded one. Each test decides
 * how its task ends, then looks at what the task was given, at how `transfer` ends or at the file
 * that is left. The folder has to be there first, as `transfer` expects one that exists.
 */
import { DownloadTask, File, Paths } from 'expo-file-system';
import { makeFolder } from './files';
import { NoRoomError } from './NoRoomError';
import { type Transfer, transfer } from './transfer';

const folder = `${Paths.document.uri}lessons`;
const anOrder = (order: Partial<Transfer> = {}): Transfer => ({
  url: 'https://a.ir/1.mp4',
  folder,
  name: '1.mp4',
  userAgent: 'Phone',
  ...order,
});

const createTask = jest.spyOn(File, 'createDownloadTask');
const whole = { downloadAsync: async () => null } as DownloadTask;
beforeEach(async () => {
  createTask.mockClear();
  await makeFolder(folder);
});

test('a transfer is over when it is cancelled, even if the module never says so', async () => {
  createTask.mockReturnValue({ downloadAsync: () => new Promise(() => {}) } as DownloadTask);
  const canceler = new AbortController();
  const ending = transfer(anOrder({ signal: canceler.signal }));
  // There is no need to wait: `transfer` runs up to its first `await` within the call, so the task
  // is already made and the abort already listened for.
  const [url, target, options] = createTask.mock.calls[0] ?? [];
  expect([url, target?.uri]).toEqual(['https://a.ir/1.mp4', `${folder}/1.mp4`]);
  expect(options?.headers).toEqual({ 'User-Agent': 'Phone' });
  canceler.abort();
  await expect(ending).rejects.toThrow();
});

// Encoding turns `%20` into `%2520`, and the `%25` before two hex digits then becomes `%` again.
// In `100%.mp4` no hex digits follow, so its `%25` stays.
test.each([
  ['https://a.ir/درس 1.mp4', 'https://a.ir/%D8%AF%D8%B1%D8%B3%201.mp4'],
  ['https://a.ir/a%20b.mp4?sign=a%2Bb=', 'https://a.ir/a%20b.mp4?sign=a%2Bb='],
  ['https://a.ir/100%.mp4', 'https://a.ir/100%25.mp4'],
])('%s is asked for as %s', async (url, address) => {
  createTask.mockReturnValue(whole);
  await transfer(anOrder({ url }));
  expect(createTask.mock.calls[0]?.[0]).toBe(address);
});

test('what is there of a file is not loaded again, unless the server has another one', async () => {
  new File(`${folder}/1.mp4`).write('1234');
  const restore = jest.spyOn(DownloadTask, 'fromSavable');
  const resumeAsync = jest.fn(async () => null);
  restore.mockReturnValue({ resumeAsync } as unknown as DownloadTask);
  createTask.mockReturnValue(whole);

  await transfer(anOrder({ isResumed: true }));
  // The resume data is the size of what is there, 4 bytes for `1234`. The date is the file's last
  // change, or the epoch where none is known.
  expect(restore.mock.calls[0]?.[0]).toMatchObject({
    fileUri: `${folder}/1.mp4`,
    headers: { 'If-Unmodified-Since': 'Thu, 01 Jan 1970 00:00:00 GMT' },
    resumeData: '4',
  });
  expect(createTask).not.toHaveBeenCalled();

  // A 412 to a resumed download makes `transfer` call itself once more without resuming, hence the
  // one new task.
  resumeAsync.mockRejectedValueOnce(new Error('Unable to download a file: HTTP 412'));
  await transfer(anOrder({ isResumed: true }));
  expect(createTask).toHaveBeenCalledTimes(1);
});

test('half a file that has filled the phone gives its room back', async () => {
  new File(`${folder}/1.mp4`).write('1234');
  const full = new Error(
    'Unable to download a file: write failed: ENOSPC (No space left on device)',
  );
  // `ENOSPC` in the message is what tells a full phone from other failures, after which the file
  // would stay.
  createTask.mockReturnValue({ downloadAsync: () => Promise.reject(full) } as DownloadTask);
  await expect(transfer(anOrder())).rejects.toThrow(NoRoomError);
  expect(new File(`${folder}/1.mp4`).exists).toBe(false);
});
