type Fields = Record<string, unknown>;

function clean(value: unknown): unknown {
  if (value === null) return undefined;
  if (Array.isArray(value)) return value.filter((element) => element !== null).map(clean);
  if (typeof value !== 'object') return value;
  return isNumberedList(value) ? clean(Object.values(value)) : withoutNulls(value as Fields);
}

/**
 * Some servers write a list so once an entry was removed. Texts under numbers are no list: those are the
 * titles of choices, by their ids.
 */
function isNumberedList(fields: object): boolean {
  const entries = Object.entries(fields);
  return (
    entries.length > 0 &&
    entries.every(([name, value]) => /^\d+$/.test(name) && typeof value !== 'string')
  );
}

/**
 * The platform says null or nothing for what it doesn't have; the app knows only nothing. A name stays
 * without its value: of some fields it counts only that they were sent.
 */
export const withoutNulls = (fields: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, clean(value)]));
