import { isRecord } from '#/core/http/isRecord';
import { isFileThere } from '#/platform/pickedFile';

/**
 * What was kept, maybe by another version of the app or for less than there is now: whatever it lacks, or
 * can't be read, is as in the text to begin with.
 */
export function fillUp<Value>(kept: unknown, empty: Value): Value;
export function fillUp(kept: unknown, empty: unknown): unknown {
  // The only lists are of files, and the system may have removed those.
  if (Array.isArray(empty)) return Array.isArray(kept) ? kept.filter(isPickedFile) : empty;
  if (!isRecord(empty)) return typeof kept === typeof empty ? kept : empty;
  const parts = isRecord(kept) ? kept : {};
  return Object.fromEntries(
    Object.entries(empty).map(([name, part]) => [name, fillUp(parts[name], part)]),
  );
}

const isPickedFile = (file: unknown) =>
  isRecord(file) &&
  typeof file.uri === 'string' &&
  isFileThere({ name: '', ...file, uri: file.uri });
