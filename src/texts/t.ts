import * as faResources from './faResources';

type Resources = typeof faResources;

type KeysOf<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${KeysOf<Texts[Key]>}`;
}[keyof Texts & string];

type TextAt<Key extends string, Texts = Resources> = Key extends keyof Texts
  ? Texts[Key]
  : Key extends `${infer Group}.${infer Rest}`
    ? Group extends keyof Texts
      ? TextAt<Rest, Texts[Group]>
      : never
    : never;

type PlaceholdersIn<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | PlaceholdersIn<Rest>
  : never;

type TagsIn<Text> = Text extends `${string}</${infer Name}>${infer Rest}`
  ? Name | TagsIn<Rest>
  : never;

export type TextKey = KeysOf<Resources>;

/** The keys whose text stands as it is: the kind that option tables and form messages hold. */
export type PlainTextKey = {
  [Key in TextKey]: TextAt<Key> extends `${string}{{${string}` ? never : Key;
}[TextKey];

/** The keys whose text holds markup tags; `MarkedText` draws them. */
export type MarkedTextKey = {
  [Key in TextKey]: TextAt<Key> extends `${string}</${string}` ? Key : never;
}[TextKey];

export type TextTag<Key extends MarkedTextKey> = TagsIn<TextAt<Key>>;

export type TextValues<Key extends TextKey> = Record<PlaceholdersIn<TextAt<Key>>, string | number>;

/** The text of a key with its values inserted; without a key, as for a field that has no error, ''. */
export function t(key: PlainTextKey | undefined): string;
export function t<Key extends Exclude<TextKey, PlainTextKey | MarkedTextKey>>(
  key: Key,
  values: TextValues<Key>,
): string;
export function t(key: string | undefined, values: Record<string, string | number> = {}): string {
  return insertValues((key && findText(key)) ?? '', values);
}

/** The text as the resource holds it. For keys built from data that may have no text of their own. */
export function findText(key: string): string | undefined {
  let found: unknown = faResources;
  for (const name of key.split('.')) {
    found = (found as Record<string, unknown> | undefined)?.[name];
  }
  return typeof found === 'string' ? found : undefined;
}

export function insertValues(text: string, values: Record<string, string | number>): string {
  return text.replace(/{{(\w+)}}/g, (_, name: string) => String(values[name] ?? ''));
}
