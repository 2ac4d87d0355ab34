import { appendFile } from 'design-system/foundation';
import { type PickedFile, toUpload } from '#/platform/pickedFile';
import { isRecord } from './isRecord';

const SKIPPED = 'SKIP_FIELD';

export const isPicked = (value: unknown): value is PickedFile =>
  isRecord(value) && 'uri' in value && 'name' in value;

const isNested = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) &&
  !(value instanceof Date || value instanceof Blob || isPicked(value)) &&
  Object.keys(value).length > 0;

function appendPart(form: FormData, name: string, value: unknown) {
  if (isPicked(value)) appendFile(form, name, toUpload(value), value.name);
  // Browsers make a text of all that is no file; the phone's transport fails on a null or a date.
  else form.append(name, value instanceof Blob ? value : String(value));
}

/**
 * Fills a multipart form from a record: a part for each field, a part named `field[]` for each
 * element of a list. The fields of an inner record stand beside the others, without a prefix.
 */
export function objectToFormData(value?: Record<string, unknown>, form = new FormData()): FormData {
  for (const [name, field] of Object.entries(value ?? {})) {
    if (field === undefined || field === SKIPPED) continue;
    if (Array.isArray(field)) {
      for (const element of field) appendPart(form, `${name}[]`, element);
    } else if (isNested(field)) {
      objectToFormData(field, form);
    } else {
      appendPart(form, name, field);
    }
  }
  return form;
}
