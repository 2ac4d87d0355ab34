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
        submit: () => new Promise(() => {}),
      }),
    { wrapper },
  );

test('a guest who signs in over a form keeps what they wrote, as their own', () => {
  userId = null;
  const { result, rerender, unmount } = open();
  act(() => result.current.field('text').onChangeText('سلام'));
  unsentTexts.forgetGuests();
  userId = 1;
  rerender({});
  unmount();
  expect(open().result.current.values).toEqual({ text: 'سلام' });
  userId = null;
  expect(open().result.current.values).toEqual({ text: '' });
});
