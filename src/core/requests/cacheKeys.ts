import type { SWRConfiguration } from 'swr';

type IsInView = () => boolean;

/** A call that was sent for the cache. */
interface SentCall {
  sentAt: number;
  isOpen: boolean;
  /**
   * What happened since. Something has changed on the server: worth asking again when the user comes
   * by. A guest has signed in: the reply is another person's, and only stays meanwhile.
   */
  since?: 'changed' | 'signedIn';
}

/** What the cache doesn't tell of a key, beside its reply. */
interface KeyNotes {
  /** The mounted requests. The cache lets the first of them fetch for all. */
  askers: Set<IsInView>;
  /** The newest one. */
  call?: SentCall;
  /** The next try after a failure: never more than one, however many ask. */
  retry?: ReturnType<typeof setTimeout>;
}

const notes = new Map<string, KeyNotes>();

function notesOn(key: string): KeyNotes {
  const known = notes.get(key) ?? { askers: new Set() };
  notes.set(key, known);
  return known;
}

export function addAsker(key: string, isInView: IsInView): () => void {
  const { askers } = notesOn(key);
  askers.add(isInView);
  return () => {
    askers.delete(isInView);
  };
}

export const isAsked = (key: string) => notesOn(key).askers.size > 0;

/** A key sleeps only while every page that asks for it is covered. */
export const isAskedInView = (key: string) =>
  [...notesOn(key).askers].some((isInView) => isInView());

export const findCall = (key: string) => notesOn(key).call;

/** Sends a call for the cache. */
export async function sendFor<Reply>(key: string, send: () => Promise<Reply>): Promise<Reply> {
  const call: SentCall = { sentAt: Date.now(), isOpen: true };
  cancelRetry(key);
  notesOn(key).call = call;
  try {
    return await send();
  } catch (failure) {
    // The cache passes over a late reply of an earlier call, but would show its failure.
    if (findCall(key) !== call) return undefined as Reply;
    if (call.since === 'signedIn') return sendFor(key, send);
    throw failure;
  } finally {
    call.isOpen = false;
  }
}

/** Every reply so far may be out of date. */
export function noteChange() {
  for (const { call } of notes.values()) if (call) call.since ??= 'changed';
}

/** What a guest was told stays on screen until the user's own is there. */
export function noteSignIn() {
  for (const { call } of notes.values()) if (call) call.since = 'signedIn';
}

/** Nothing that was asked for counts any more, not even what is on its way. */
export function forgetCalls() {
  for (const known of notes.values()) known.call = undefined;
}

const SHORTEST_PAUSE = 1_000;
const LONGEST_PAUSE = 15_000;

/** Asks again after a pause that doubles, by chance a little shorter, so that not all apps ask at once. */
export const retryLater: SWRConfiguration['onErrorRetry'] = (_, key, _config, retry, options) => {
  const pause = Math.min(SHORTEST_PAUSE * 2 ** options.retryCount, LONGEST_PAUSE);
  cancelRetry(key);
  notesOn(key).retry = setTimeout(
    () => {
      notesOn(key).retry = undefined;
      retry(options);
    },
    pause * (1 - Math.random() / 2),
  );
};

export const isRetryWaiting = (key: string) => notesOn(key).retry !== undefined;

function cancelRetry(key: string) {
  clearTimeout(notesOn(key).retry);
  notesOn(key).retry = undefined;
}
