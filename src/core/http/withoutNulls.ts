type Fields = Record<string, unknown>;

const clean = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.filter((element) => element !== null).map(clean);
  return typeof value === 'object' && value !== null ? withoutNulls(value as Fields) : value;
};

/** The platform says null or nothing for what it doesn't have; the app knows only nothing. */
export function withoutNulls(fields: Fields): Fields {
  const kept: Fields = {};
  for (const name in fields) if (fields[name] !== null) kept[name] = clean(fields[name]);
  return kept;
}
