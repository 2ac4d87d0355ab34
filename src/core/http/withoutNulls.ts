type Fields = Record<string, unknown>;

function clean(value: unknown): unknown {
  if (value === null) return undefined;
  if (Array.isArray(value)) return value.filter((element) => element !== null).map(clean);
  return typeof value === 'object' ? withoutNulls(value as Fields) : value;
}

/**
 * The platform says null or nothing for what it doesn't have; the app knows only nothing. A name stays
 * without its value: of some fields it counts only that they were sent.
 */
export const withoutNulls = (fields: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, clean(value)]));
