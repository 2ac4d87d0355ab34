import { type DownloadTask, File, Paths } from 'expo-file-system';
import { makeFolder } from './files';
import { transfer } from './transfer';

test('a transfer is over when it is cancelled, even if the module never says so', async () => {
  const task = { downloadAsync: () => new Promise<File>(() => {}) } as DownloadTask;
  const createTask = jest.spyOn(File, 'createDownloadTask').mockReturnValue(task);
  const folder = `${Paths.document.uri}lessons`;
  await makeFolder(folder);
  const canceler = new AbortController();
  const { signal } = canceler;

  const ending = transfer({
    url: 'https://a.ir/1.mp4',
    folder,
    name: '1.mp4',
    userAgent: 'Phone',
    signal,
  });
  const [url, target, options] = createTask.mock.calls[0] ?? [];
  expect([url, target?.uri]).toEqual(['https://a.ir/1.mp4', `${folder}/1.mp4`]);
  expect(options?.headers).toEqual({ 'User-Agent': 'Phone' });
  canceler.abort();
  await expect(ending).rejects.toThrow();
});
