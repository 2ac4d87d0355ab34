import { type PickedFile, toUpload } from '#/platform/pickedFile';

const SKIPPED = 'SKIP_FIELD';

/** What the transport sends as a file: on phones a record of `name`, `type` and `bytes()`. */
const isFile = (value: unknown): value is Blob =>
  value instanceof Blob || (typeof value === 'object' && value !== null && 'bytes' in value);

const isPicked = (value: unknown): value is PickedFile =>
  typeof value === 'object' && value !== null && 'uri' in value && 'name' in value;

const isNested = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  !(value instanceof Date || isFile(value) || isPicked(value)) &&
  Object.keys(value).length > 0;

/** Browsers make a text of all that is no file; the phone's transport fails on a null or a date. */
const toPart = (value: unknown) => {
  if (isPicked(value)) return toUpload(value);
  return isFile(value) ? value : String(value);
};

/**
 * Fills a multipart form from a record: a part for each field, a part named `field[]` for each
 * element of a list. The fields of an inner record stand beside the others, without a prefix.
 */
export function objectToFormData(value?: Record<string, unknown>, form = new FormData()): FormData {
  for (const [name, field] of Object.entries(value ?? {})) {
    if (field === undefined || field === SKIPPED) continue;
    if (Array.isArray(field)) {
      for (const element of field) form.append(`${name}[]`, toPart(element));
    } else if (isNested(field)) {
      objectToFormData(field, form);
    } else {
      form.append(name, toPart(field));
    }
  }
  return form;
}
