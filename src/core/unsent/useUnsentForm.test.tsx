/*
 * Renders the form hook under an auth context whose user comes from the variable `userId`, and
 * checks who finds the written words after sign-ins and sign-outs. A new `userId` reaches the hook
 * only with a render, so each test sets it first and then calls `rerender` or `open`.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { unsentTexts } from './unsentTexts';
import { useUnsentForm } from './useUnsentForm';

let userId: number | null;
const wrapper = ({ children }: PropsWithChildren) => (
  <AuthContext value={{ ...initialState, userId }}>{children}</AuthContext>
);

const open = () =>
  renderHook(
    () =>
      useUnsentForm('letter', {
        empty: { text: '' },
        rules: {},
        // Nothing is sent in these tests, so this promise may stay pending.
        submit: () => new Promise(() => {}),
      }),
    { wrapper },
  );

test('a guest who signs in over a form keeps what they wrote, as their own', () => {
  userId = null;
  const { result, rerender, unmount } = open();
  act(() => result.current.field('text').onChangeText('سلام'));
  // The open form read its start once and holds its own values; this hands over the stored copy,
  // which the next `open` reads.
  unsentTexts.giveGuestsTo(1);
  userId = 1;
  rerender({});
  unmount();
  expect(open().result.current.values).toEqual({ text: 'سلام' });
  userId = null;
  expect(open().result.current.values).toEqual({ text: '' });
});

test('whoever signs in over somebody else’s form gets none of its words', () => {
  userId = 2;
  const { result, rerender, unmount } = open();
  act(() => result.current.field('text').onChangeText('سلام'));
  userId = null;
  rerender({});
  // A sheet beneath the sign-in pages gives way to the next person's only once it is in view again.
  userId = 3;
  rerender({});
  unmount();
  expect(open().result.current.values).toEqual({ text: '' });
  userId = 2;
  expect(open().result.current.values).toEqual({ text: 'سلام' });
});
