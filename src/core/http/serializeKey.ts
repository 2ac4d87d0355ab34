import { isRecord } from './isRecord';

/** The JSON text of a value with the fields of every record in sorted order, so that equal calls are one. */
export const serializeKey = (value: unknown): string =>
  JSON.stringify(value, (_, part: unknown) =>
    isRecord(part)
      ? Object.fromEntries(Object.entries(part).sort(([a], [b]) => (a < b ? -1 : 1)))
      : part,
  );
