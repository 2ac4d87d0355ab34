/*
 * Drives the hook through a small editor helper, a fake `fetch` answered by hand and a session
 * that can change hands, and checks who finds which text afterwards. A test writes or sends,
 * perhaps switches the person, lets `answer` settle the request, and then opens a second editor
 * for the same purpose to see what is kept. Nothing here empties `unsentTexts` between tests, so
 * each test needs purposes of its own.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { http } from '#/core/http/http';
import { storage } from '#/core/storage';
import { deliver } from './deliver';
import { unsentKeyOf, unsentTexts } from './unsentTexts';
import { useUnsentText } from './useUnsentText';

/** Null breaks the connection. */
let answer: (reply: object | null) => void;
// `answer` is set when a request starts, so it can be called only after a `send`; a further
// request would take it over.
globalThis.fetch = () =>
  new Promise((resolve, reject) => {
    answer = (reply) => (reply ? resolve(new Response(JSON.stringify(reply))) : reject());
  });

const SARA = 1;
const REZA = 3;
let userId: number | null;
const wrapper = ({ children }: PropsWithChildren) => (
  <AuthContext value={{ ...initialState, userId }}>{children}</AuthContext>
);

const onArrived = jest.fn();
const onAccepted = jest.fn();

function open(purpose: string) {
  const editor = renderHook(() => useUnsentText(purpose, { words: '' }, { onArrived }), {
    wrapper,
  });
  return {
    ...editor,
    // `start` is fixed when the editor mounts. To see what is stored now, a test has to read from
    // a newly opened editor.
    read: () => editor.result.current.start.words,
    // Empty words are passed as undefined, which tells the store to keep nothing.
    write: (words: string) => act(() => editor.result.current.keep(words ? { words } : undefined)),
    send: (words: string) =>
      act(async () =>
        editor.result.current.send({ words }, () => deliver(http.post({ url: 'x' }), onAccepted)),
      ),
    // Switches the context and the stored session together, then renders, as the hook learns of
    // another person only by rendering.
    change(person: number | null) {
      userId = person;
      storage.setToken(person ? { token: `${person}`, user: { id: person } } : undefined);
      editor.rerender({});
    },
  };
}

beforeEach(() => {
  userId = SARA;
  storage.setToken({ token: 'saras', user: { id: SARA } });
  jest.clearAllMocks();
});

const REFUSAL = { status: false };
const stay = () => {};
const signOut = (editor: ReturnType<typeof open>) => editor.change(null);
const giveWay = (editor: ReturnType<typeof open>) => editor.change(REZA);

// Each row gives the purpose, the reply, what happens before it comes, the words left for the
// writer and how often `onAccepted` runs. A text accepted after sign-out leaves '' and 0: it has
// arrived, but the callback given to `deliver` is not run for a session that is over.
test.each([
  ['accepted', { status: true }, stay, '', 1],
  ['refused', REFUSAL, stay, 'سلام', 0],
  ['lost', null, stay, 'سلام', 0],
  ['accepted after its writer signed out', { status: true }, signOut, '', 0],
  ['refused after its writer signed out', REFUSAL, signOut, 'سلام', 0],
  ['accepted while somebody else is there', { status: true }, giveWay, '', 0],
  ['refused while somebody else is there', REFUSAL, giveWay, 'سلام', 0],
])('of a text that is %s, its writer finds what is still to be sent', async (...verdict) => {
  const [purpose, reply, meanwhile, left, times] = verdict;
  const editor = open(purpose);
  await editor.send('سلام');
  expect(editor.result.current.isOnItsWay).toBe(true);
  // The person changes while the request is still open, so the reply meets another session than
  // the one that sent it.
  act(() => meanwhile(editor));
  await act(async () => answer(reply));
  expect(onAccepted).toHaveBeenCalledTimes(times);
  // An editor that still stands there is emptied, too.
  expect(onArrived).toHaveBeenCalledTimes(left ? 0 : 1);
  // Back to the writer, as the rows with a sign-out leave a guest or somebody else here.
  userId = SARA;
  expect(open(purpose).read()).toBe(left);
});

test.each([
  ['found by whoever wrote it', SARA, 'سلام'],
  ['kept from somebody else', REZA, ''],
  ['kept from a guest', null, ''],
])('what was taken away with its editor is %s', (_, finder, found) => {
  // A purpose for each row keeps one row from reading what another has left.
  const purpose = `for ${finder}`;
  open(purpose).write('سلام');
  userId = finder;
  expect(open(purpose).read()).toBe(found);
});

test('what is written on after the session has ended stays with its writer', () => {
  const editor = open('a long note');
  editor.write('سلا');
  act(() => editor.change(null));
  // The open editor still writes for Sara although nobody is signed in. An editor opened now
  // belongs to the guest and finds nothing.
  editor.write('سلام');
  expect(open('a long note').read()).toBe('');
  userId = SARA;
  expect(open('a long note').read()).toBe('سلام');
});

test('what a guest wrote is theirs once they sign in, also if it is refused only then', async () => {
  userId = null;
  open('a letter').write('سلام');
  // One text is merely kept and this one is already on its way, so the handover has to cover both,
  // and the refusal has to put the second back under its new owner.
  await open('a long letter').send('سلام');
  expect(open('a letter').read()).toBe('سلام');
  unsentTexts.giveGuestsTo(SARA);
  await act(async () => answer(REFUSAL));
  for (const purpose of ['a letter', 'a long letter']) {
    // The guest must find nothing any more, or the next guest on the device would read Sara's
    // words.
    userId = null;
    expect(open(purpose).read()).toBe('');
    userId = SARA;
    expect(open(purpose).read()).toBe('سلام');
  }
});

test('whoever closes an editor wants back what was refused, and no word that came after', async () => {
  const key = unsentKeyOf(SARA, 'a question');
  const editor = open('a question');
  editor.write('سلام');
  // Nothing was sent yet, so leaving drops the whole text.
  unsentTexts.leave(key);
  expect(open('a question').read()).toBe('');

  await editor.send('سلام');
  // Written after the sending, so leaving drops the version with "!", while the refusal brings
  // back the one that was sent.
  editor.write('سلام!');
  unsentTexts.leave(key);
  await act(async () => answer(REFUSAL));
  expect(open('a question').read()).toBe('سلام');
  // A change after the refusal replaces what is found, but only until the editor is left: then the
  // refused text counts again.
  editor.write('سلام دوباره');
  expect(open('a question').read()).toBe('سلام دوباره');
  unsentTexts.leave(key);
  expect(open('a question').read()).toBe('سلام');

  // Emptying the field, unlike leaving, gives up the refused text as well.
  editor.write('');
  expect(open('a question').read()).toBe('');
});

test('a text that is given up on its way makes room for the next one, whatever becomes of it', async () => {
  const editor = open('a ticket');
  await editor.send('یک');
  editor.result.current.giveUp();
  const next = open('a ticket');
  expect(next.result.current).toMatchObject({ start: { words: '' }, isOnItsWay: false });
  next.write('دو');
  // This reply belongs to the first text. It must not clear the second, which is stored under the
  // same key.
  await act(async () => answer({ status: true }));
  expect(open('a ticket').read()).toBe('دو');
});
