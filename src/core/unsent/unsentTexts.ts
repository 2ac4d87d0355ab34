import { isRecord } from '#/core/http/isRecord';
import { isPicked } from '#/core/http/objectToFormData';
import { getJson, setJson } from '#/core/storedJson';
import { openStore } from '#/platform/keyValueStore';
import { type PickedFile, removeCopy } from '#/platform/pickedFile';

/** What somebody wrote and the platform doesn't have yet, with all that it is for. */
type UnsentText =
  | { state: 'written'; text: object }
  | { state: 'onItsWay'; text: object; answer: Promise<boolean>; call: AbortController }
  /** `refused` as it went out, `text` as it was written on since. */
  | { state: 'refused'; text: object; refused: object };

const GUEST = 'guest';
const store = openStore('sorv-unsent-texts');
/** Those of this run as they are: a browser can't store the files among them. */
const texts = new Map<string, UnsentText>();

/** What one person writes for one purpose: nobody else finds it. */
export const unsentKeyOf = (writerId: number | null, purpose: string) =>
  `${writerId ?? GUEST} ${purpose}`;

const find = (key: string) => texts.get(key) ?? findStored(key);

function findStored(key: string): UnsentText | undefined {
  const { text, refused } = getJson<Record<string, unknown>>(store, key) ?? {};
  if (!isRecord(text)) return;
  return isRecord(refused) ? { state: 'refused', text, refused } : { state: 'written', text };
}

function put(key: string, unsent: UnsentText) {
  removeFilesOf(find(key), unsent);
  texts.set(key, unsent);
  // One guest can't be told from the next: theirs lasts until the app ends, unless they sign in.
  if (key.startsWith(GUEST)) return;
  const { state, text } = unsent;
  // Should the app end before the answer, it counts as refused: nothing else is known of it.
  const refused = state === 'refused' ? unsent.refused : state === 'onItsWay' ? text : undefined;
  setJson(store, key, { text, refused });
}

function forget(key: string) {
  removeFilesOf(find(key));
  texts.delete(key);
  store.remove(key);
}

/** Picked files were copied for their text, and go with it; those that the next one has stay. */
function removeFilesOf(former?: UnsentText, next?: UnsentText) {
  const kept = findFiles(next).map(({ uri }) => uri);
  for (const file of findFiles(former)) if (!kept.includes(file.uri)) removeCopy(file);
}

const findFiles = (unsent?: UnsentText): PickedFile[] =>
  [unsent?.text, unsent?.state === 'refused' ? unsent.refused : undefined]
    .flatMap((text = {}) => Object.values(text).flat())
    .filter(isPicked);

export const unsentTexts = {
  read: (key: string): object | undefined => find(key)?.text,

  /** Whether the platform accepts what is on its way; none while nothing is. */
  readAnswer(key: string): Promise<boolean> | undefined {
    const unsent = find(key);
    return unsent?.state === 'onItsWay' ? unsent.answer : undefined;
  },

  /** Whether something was begun in this run that hasn't arrived yet. */
  hasAny: () => texts.size > 0,

  /** As its editor has it by now; emptied, it is given up. What is on its way stays as it went. */
  write(key: string, text: object | undefined) {
    const unsent = find(key);
    if (unsent?.state === 'onItsWay') return;
    if (!text) forget(key);
    else put(key, unsent ? { ...unsent, text } : { state: 'written', text });
  },

  /**
   * Takes the platform's verdict, whatever page is open and whoever is signed in by then: what was
   * accepted is gone, all else waits for its writer.
   */
  send(key: string, text: object, work: Promise<boolean>, call: AbortController): Promise<boolean> {
    const answer = work
      .catch(() => false)
      .then((isAccepted) => {
        // It may have been given up meanwhile, or its writer have signed in.
        const place = [...texts].find(([, unsent]) => unsent === sent)?.[0];
        if (place && isAccepted) forget(place);
        else if (place) put(place, { state: 'refused', text, refused: text });
        return isAccepted;
      });
    const sent: UnsentText = { state: 'onItsWay', text, answer, call };
    put(key, sent);
    return answer;
  },

  /** Its editor was closed: only what had gone out before is wanted back. */
  leave(key: string) {
    const unsent = find(key);
    if (unsent?.state === 'written') forget(key);
    if (unsent?.state === 'refused') put(key, { ...unsent, text: unsent.refused });
  },

  /** Its writer wants it neither sent nor back. */
  giveUp(key: string) {
    const unsent = find(key);
    if (unsent?.state === 'onItsWay') unsent.call.abort();
    forget(key);
  },

  /** Whoever signs in is taken for the guest who wrote before. */
  giveGuestsTo(personId: number) {
    for (const [key, unsent] of [...texts].filter(([key]) => key.startsWith(GUEST))) {
      texts.delete(key);
      put(key.replace(GUEST, String(personId)), unsent);
    }
  },
};
