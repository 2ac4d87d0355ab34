/*
 * Runs the topics tab with the real profile and sign-in code over a faked fetch, and checks that
 * an undo outlives the tab that offered it. The Tab component hands the latest results of the
 * hooks to the test, which acts on them and then compares the bodies that were sent.
 */
import { act, render } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useProfile } from '#/account/useProfile';
import { AuthProvider } from '#/core/auth/AuthProvider';
import { useAuth } from '#/core/auth/useAuth';
import { showUndoToast } from '#/core/messages';
import type { UserProfile } from '#/core/records/UserProfile';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { useInterestsTab } from './useInterestsTab';

jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showUndoToast: jest.fn(),
}));

const sent: { interests: number[]; first_name?: string }[] = [];
globalThis.fetch = jest.fn(async (_, init) => {
  if (init?.method === 'GET') {
    const data = { user: { interests: { 1: 'a', 2: 'b' } }, interests: [{ id: 3, name: 'c' }] };
    return new Response(JSON.stringify({ status: true, data }));
  }
  // Kept in the order of sending, because the last assertions go by position.
  sent.push(JSON.parse(String(init?.body)));
  return new Response('{"status":true}');
});

const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthProvider>{children}</AuthProvider>
  </RequestCacheProvider>
);

let auth: ReturnType<typeof useAuth>;
let profile: ReturnType<typeof useProfile>;
let tab: ReturnType<typeof useInterestsTab>;
function Tab() {
  auth = useAuth();
  profile = useProfile();
  tab = useInterestsTab();
  return null;
}

/**
 * Lets the timers and promises behind a request run out inside act, so the next step sees the
 * finished render.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

test('a removed topic is brought back also after the tab was left, and nothing else with it', async () => {
  jest.useFakeTimers();
  const { rerender } = render(<Tab key="first" />, { wrapper });
  await act(() => auth.login({ token: 'saras', user: { id: 1 } }));
  await settle();
  act(() => void tab.onToggleInterest({ id: 1, name: 'a' }));
  await settle();
  // A new key makes React drop the first Tab and mount another, whose state starts empty and is
  // filled from the profile.
  rerender(<Tab key="second" />);
  expect([...tab.selectedIds]).toEqual([2]);
  const rename = { first_name: 'مینا' };
  const patch = (held: UserProfile) => ({ ...held, user: { ...held.user, ...rename } });
  act(() => void profile.updateProfile(rename, patch));
  await settle();

  const [offer] = jest.mocked(showUndoToast).mock.calls[0] ?? [];
  // This undo was made by the first Tab, which is gone; the second has to pick topic 1 up from the
  // profile.
  act(() => offer?.onUndo());
  await settle();
  expect([...tab.selectedIds]).toEqual([1, 2]);
  act(() => void tab.onToggleInterest({ id: 3, name: 'c' }));
  await settle();
  // In order: the removal of 1, the rename, the undo and the adding of 3. The undo must carry the
  // new first name too, which it would lose if it put the whole earlier profile back.
  expect(sent.map(({ interests }) => interests)).toEqual([[2], [2], [1, 2], [1, 2, 3]]);
  expect(sent[2]?.first_name).toBe('مینا');
});
