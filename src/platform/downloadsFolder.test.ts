/*
 * Checks that saving a download and looking it up agree on its name, and that a cancelled one
 * counts as not saved. The mocks share one set of names: download adds to it, and fileExists looks
 * there.
 */
import { deviceStorage } from './deviceStorage';
import { isInDownloads, saveToDownloads } from './downloadsFolder';

/**
 * Jest lifts the mock factories above the imports, and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockSaved = new Set<string>();
jest.mock('./deviceStorage', () => ({
  deviceStorage: {
    getDownloadsFolder: () => 'file:///Download',
    download: jest.fn(async ({ fileName }) => mockSaved.add(fileName)),
  },
}));
jest.mock('./files', () => ({
  fileExists: async (address: string) =>
    mockSaved.has(decodeURIComponent(address.replace('file:///Download/', ''))),
}));

test.each([
  ['C#.pdf', 'C#.pdf'],
  ['100%.pdf', '100%.pdf'],
  ['notes.pdf?v=2', 'notes.pdf_v=2'],
])('%s is saved as %s, and known again', async (fileName, saved) => {
  expect(await isInDownloads(fileName)).toBe(false);
  await saveToDownloads({ url: 'https://a.ir/1', fileName, mimeType: '', description: '' });
  expect(deviceStorage?.download).toHaveBeenLastCalledWith(
    expect.objectContaining({ fileName: saved }),
  );
  expect(await isInDownloads(fileName)).toBe(true);
});

test('a download that was cancelled in its notification is not begun once more', async () => {
  // Null means cancelled. Taken for a failure, it would start the app's own transfer.
  jest.mocked(deviceStorage?.download)?.mockResolvedValueOnce(null);
  const file = { url: 'https://a.ir/1', fileName: '1.pdf', mimeType: '', description: '' };
  expect(await saveToDownloads(file)).toBe(false);
});
