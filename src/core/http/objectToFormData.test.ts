/*
 * Checks how a record is flattened into multipart fields, first by reading back the entries of a
 * real form, then through a mocked append that records its calls.
 */
import { objectToFormData } from './objectToFormData';

test('lists become parts of one name, inner records lose theirs, marked fields stay out', () => {
  const scan = new Blob(['%PDF']);
  const form = objectToFormData({
    title: 'سلام',
    tags: [1, 2],
    none: [],
    meta: { a: 'b', deeper: { c: 3 } },
    skip: 'SKIP_FIELD',
    absent: undefined,
    scan,
    attachment: [scan],
  });
  expect([...form.entries()]).toEqual([
    ['title', 'سلام'],
    ['tags[]', '1'],
    ['tags[]', '2'],
    ['a', 'b'],
    ['c', '3'],
    ['scan', expect.any(Blob)],
    ['attachment[]', expect.any(Blob)],
  ]);
});

test('a picked file travels under its own name', () => {
  const append = jest.fn();
  const picked = { uri: 'file:///scan.pdf', name: 'scan.pdf', type: 'application/pdf' };
  // The phone's own form takes more than a browser's.
  objectToFormData({ attachment: [picked] }, { append } as unknown as FormData);
  // The file's name goes inside the part's name, after a quote that closes it, so append gets two
  // arguments and no third.
  expect(append.mock.calls).toEqual([
    ['attachment[]"; filename="scan.pdf', { type: 'application/pdf', bytes: expect.any(Function) }],
  ]);
});
