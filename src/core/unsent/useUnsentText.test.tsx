import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { unsentKeyOf, unsentTexts } from './unsentTexts';
import { useUnsentText } from './useUnsentText';

const SARA = 1;
const REZA = 3;
let userId: number | null;
const wrapper = ({ children }: PropsWithChildren) => (
  <AuthContext value={{ ...initialState, userId }}>{children}</AuthContext>
);

const onArrived = jest.fn();
function open(purpose: string) {
  const editor = renderHook(
    () => useUnsentText<{ words: string; files?: string[] }>(purpose, { onArrived }),
    { wrapper },
  );
  return {
    ...editor,
    read: () => editor.result.current.start?.words,
    write: (words: string) => act(() => editor.result.current.keep({ words })),
    change(person: number | null) {
      userId = person;
      editor.rerender({});
    },
  };
}

beforeEach(() => {
  userId = SARA;
  onArrived.mockClear();
});

test.each([
  ['found by whoever wrote it', SARA, 'سلام'],
  ['kept from somebody else', REZA, undefined],
  ['kept from a guest', null, undefined],
])('what was taken away with its editor is %s', (_, finder, found) => {
  const purpose = `for ${finder}`;
  open(purpose).write('سلام');
  userId = finder;
  expect(open(purpose).read()).toBe(found);
});

test('what is written on after the session has ended stays with its writer', () => {
  const editor = open('a long note');
  editor.write('سلا');
  editor.change(null);
  editor.write('سلام');
  expect(open('a long note').read()).toBeUndefined();
  userId = SARA;
  expect(open('a long note').read()).toBe('سلام');
});

test('an emptied text is given up', () => {
  const editor = open('nothing');
  editor.write('سلام');
  editor.write('');
  expect(open('nothing').read()).toBeUndefined();
});

test('what a guest wrote goes when somebody signs in', () => {
  userId = null;
  open('a letter').write('سلام');
  expect(open('a letter').read()).toBe('سلام');
  unsentTexts.forgetGuests();
  expect(open('a letter').read()).toBeUndefined();
});

test('closing an editor gives up what was never sent, and nothing that was refused', async () => {
  const key = unsentKeyOf(SARA, 'a question');
  const editor = open('a question');
  editor.write('سلام');
  unsentTexts.giveUp(key);
  expect(open('a question').read()).toBeUndefined();

  await act(async () => editor.result.current.send({ words: 'سلام' }, async () => false));
  unsentTexts.giveUp(key);
  expect(open('a question').read()).toBe('سلام');
  expect(onArrived).not.toHaveBeenCalled();
});

test('what is written while an answer is under way is the next text, without the files that went', async () => {
  let accept = (_: boolean) => {};
  const files = ['رسید.pdf'];
  const next = { words: 'دو', files: [] };
  const editor = open('an answer');
  await act(async () =>
    editor.result.current.send(
      { words: 'یک', files },
      () => new Promise((resolve) => (accept = resolve)),
    ),
  );
  act(() => editor.result.current.keep({ words: 'دو', files }));
  expect(editor.result.current.isOnItsWay).toBe(true);
  await act(async () => accept(true));
  expect(onArrived).toHaveBeenCalledWith(next);
  expect(open('an answer').result.current.start).toEqual(next);
});
