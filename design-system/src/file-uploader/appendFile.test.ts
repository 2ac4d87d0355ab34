/*
 * Checks the phone branch of `appendFile` against the real form classes, first in the headers of
 * the form's part and then in the encoded body, since a name could survive one and be changed in
 * the other.
 */
import { appendFile } from './appendFile';

// What the phone sends forms with: the requests that report progress, and `fetch`.
const PhoneForm = jest.requireActual('react-native/Libraries/Network/FormData').default;
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneForm);
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');

// Quotes must be escaped, as a bare one would end the header's `filename` early; other characters
// stay as written.
test.each([
  ['رسید پرداخت.pdf', 'رسید پرداخت.pdf'],
  ['a "b".pdf', 'a %22b%22.pdf'],
])('a phone sends «%s» under its own name', async (name, sent) => {
  const form = new PhoneForm();
  // Not a `Blob`, which is what selects the phone branch, and without a `name`, so the only file
  // name is the one `appendFile` adds.
  const file = { uri: 'file:///1', type: 'application/pdf', bytes: () => new Uint8Array([37]) };
  appendFile(form, 'attachment[]', file as unknown as Blob, name);

  const disposition = `form-data; name="attachment[]"; filename="${sent}"`;
  expect(form.getParts()[0].headers).toEqual({
    'content-disposition': disposition,
    'content-type': 'application/pdf',
  });
  const { body } = await convertFormDataAsync(form, 'line');
  expect(new TextDecoder().decode(body)).toBe(
    `--line\r\ncontent-disposition: ${disposition}\r\ncontent-type: application/pdf\r\n\r\n%\r\n--line--\r\n`,
  );
});
