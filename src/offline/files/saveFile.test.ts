/*
 * Runs saveFile with scripted transfers: each test decides what a transfer writes and how it ends,
 * then looks at the files and the calls. Fake timers stand in for the pause between two tries.
 * Only the tests that pass an edition expect a part to survive or a second try to follow.
 */
import { File } from 'expo-file-system';
import { documentsFolder, getSize, listFolder, makeFolder } from '#/platform/files';
import type { Transfer } from '#/platform/transfer';
import { saveFile } from './saveFile';

const mockTransfer = jest.fn<Promise<void>, [Transfer]>();
jest.mock('#/platform/transfer', () => ({ transfer: (order: Transfer) => mockTransfer(order) }));

const folder = `${documentsFolder}/products/25`;
const bring = (order: Transfer, bytes: string) =>
  new File(`${order.folder}/${order.name}`).write(bytes, { append: true });

beforeEach(async () => {
  jest.useFakeTimers();
  mockTransfer.mockReset();
  await makeFolder(folder);
});
afterEach(() => jest.useRealTimers());

const save = (edition?: string) =>
  saveFile('https://a.ir/1.mp4', folder, '1.mp4', {
    signal: new AbortController().signal,
    edition,
  });

test('a transfer that breaks off goes on from where it was, also with the next try', async () => {
  mockTransfer.mockImplementationOnce(async (order) => {
    bring(order, '12');
    throw new Error('Connection reset');
  });
  mockTransfer.mockRejectedValueOnce(new Error('No network'));
  // The expectation is attached before the clock moves, or the rejection would come while nobody
  // handles it.
  const first = expect(save('720')).rejects.toThrow('No network');
  // Covers the pause of 2,000 ms that follows the two bytes; the second transfer brings nothing
  // and ends the call.
  await jest.advanceTimersByTimeAsync(5_000);
  await first;

  mockTransfer.mockImplementationOnce(async (order) => bring(order, '34'));
  const file = await save('720');
  expect(mockTransfer.mock.lastCall?.[0]).toMatchObject({ isResumed: true });
  expect(await new File(file).text()).toBe('1234');
  expect(await listFolder(folder)).toEqual(['1.mp4']);
});

test('half a file that others may take the place of is thrown away', async () => {
  mockTransfer.mockImplementationOnce(async (order) => {
    bring(order, '12');
    throw new Error('Connection reset');
  });
  await expect(save()).rejects.toThrow('Connection reset');
  expect(await getSize(`${folder}/1.mp4.part`)).toBe(0);
});

test.each(['timeout', 'Read timed out'])(
  'a silent transfer gets another connection, once: %s',
  async (word) => {
    mockTransfer.mockRejectedValue(new Error(`Unable to download a file: ${word}`));
    const ending = expect(save('720')).rejects.toThrow(word);
    await jest.advanceTimersByTimeAsync(10_000);
    await ending;
    // The second silence is thrown, because nothing arrived between the two tries.
    expect(mockTransfer).toHaveBeenCalledTimes(2);
  },
);
