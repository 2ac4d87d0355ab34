/*
 * Runs the whole background hook inside hand-made contexts and watches two of its effects: the
 * prompt for a review and the confirmation of store purchases. Platform modules and `fetch` are
 * mocked, so each case is set by the contexts, the storage getters and the drafts in
 * `unsentTexts`.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CartActionsContext, CartContext, initialContextState } from '#/cart/CartContext';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { storage } from '#/core/storage';
import { unsentTexts } from '#/core/unsent/unsentTexts';
import { requestReview } from '#/platform/review';
import { listStorePurchases } from '#/platform/storeBilling';
import { useAppNavigator } from './useAppNavigator';

jest.mock('#/platform/review', () => ({ requestReview: jest.fn(async () => {}) }));
jest.mock('#/platform/storeBilling', () => ({ listStorePurchases: jest.fn(async () => []) }));
jest.mock('#/core/http/editions', () => ({ IS_IN_APP_STORE: true }));

// Never settles, so that no answer arrives to render the hook again while the review cases count
// calls.
globalThis.fetch = jest.fn(() => new Promise<Response>(() => {}));

const open = ({ isLoggedIn = true, isPlaying = false, isWriting = false } = {}) => {
  if (isWriting) unsentTexts.write('1 ticket', { message: 'سلام' });
  renderHook(useAppNavigator, {
    wrapper: ({ children }: PropsWithChildren) => (
      <RequestCacheProvider>
        <AuthContext value={{ ...initialState, isLoggedIn }}>
          <CartActionsContext value={{ ...initialContextState, settle: () => {} }}>
            <CartContext value={{ ...initialContextState, isPlaying }}>{children}</CartContext>
          </CartActionsContext>
        </AuthContext>
      </RequestCacheProvider>
    ),
  });
};

beforeEach(() => {
  // Clears the recorded calls but keeps the mocks' implementations.
  jest.clearAllMocks();
  // Drafts outlive a render: one left by an earlier case would make the next user count as busy.
  unsentTexts.giveUp('1 ticket');
});

// The first row meets each condition at its lowest value, 15 minutes and one video; every other
// row changes one thing, which alone must hold the prompt back.
test.each([
  ['who knows the app', { minutes: 15, videos: 1 }, true],
  ['who is new', { minutes: 14, videos: 1 }, false],
  ['who finished no video', { minutes: 15, videos: 0 }, false],
  ['who watches one', { minutes: 15, videos: 1, isPlaying: true }, false],
  ['who is a guest', { minutes: 15, videos: 1, isLoggedIn: false }, false],
  ['who writes to support', { minutes: 15, videos: 1, isWriting: true }, false],
])(
  'a review is asked for when it is due: someone %s',
  (_, { minutes, videos, ...state }, isAsked) => {
    jest.spyOn(storage, 'getUsageTime').mockReturnValue(minutes);
    jest.spyOn(storage, 'getWatchedVide').mockReturnValue(videos);
    open(state);
    expect(requestReview).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  },
);

test('what only the app store knows to be paid is confirmed at the start, and once', async () => {
  const proof = { payload: 'T-1234', token: 'proof' };
  jest.mocked(listStorePurchases).mockResolvedValue([proof]);
  const answer = { data: { id: 1234, status: 'pay' } };
  // A new Response for each call, since a body can be read only once.
  jest.mocked(fetch).mockImplementation(async () => new Response(JSON.stringify(answer)));
  // Other requests share this `fetch`, so only addresses that carry the proof are counted.
  const countProofs = () =>
    jest.mocked(fetch).mock.calls.filter(([address]) => String(address).includes('=proof')).length;
  open();
  await waitFor(() => expect(countProofs()).toBe(1));

  open();
  // The second look at the store has to have begun before the count can show that nothing was sent
  // twice.
  await waitFor(() => expect(listStorePurchases).toHaveBeenCalledTimes(2));
  expect(countProofs()).toBe(1);
});
