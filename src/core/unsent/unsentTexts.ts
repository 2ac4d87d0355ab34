import { getJson, setJson } from '#/core/storedJson';
import { openStore } from '#/platform/keyValueStore';

interface UnsentText {
  text: object;
  /** Whoever wanted it gone out doesn't give it up by closing its editor. */
  wasSent: boolean;
}

const GUEST = 'guest';
const store = openStore('sorv-unsent-texts');
/** Those of this run as they are: a browser can't store the files among them. */
const texts = new Map<string, UnsentText>();

/** What one person writes for one purpose: nobody else finds it. */
export const unsentKeyOf = (writerId: number | null, purpose: string) =>
  `${writerId ?? GUEST} ${purpose}`;

const find = (key: string) => texts.get(key) ?? getJson<UnsentText>(store, key);

export const unsentTexts = {
  read: <Text extends object>(key: string) => find(key)?.text as Text | undefined,

  /** Whether something was begun in this run that hasn't arrived yet. */
  hasAny: () => texts.size > 0,

  keep(key: string, text: object, wasSent = find(key)?.wasSent ?? false) {
    const unsent = { text, wasSent };
    texts.set(key, unsent);
    // One guest can't be told from the next: theirs lasts until the app ends or somebody signs in.
    if (!key.startsWith(GUEST)) setJson(store, key, unsent);
  },

  forget(key: string) {
    texts.delete(key);
    store.remove(key);
  },

  /** Its editor was closed. */
  giveUp(key: string) {
    if (!find(key)?.wasSent) unsentTexts.forget(key);
  },

  forgetGuests() {
    for (const key of texts.keys()) if (key.startsWith(GUEST)) texts.delete(key);
  },
};
