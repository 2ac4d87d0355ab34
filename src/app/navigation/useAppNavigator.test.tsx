import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CartContext, initialContextState } from '#/cart/CartContext';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { storage } from '#/core/storage';
import { unsentTexts } from '#/core/unsent/unsentTexts';
import { requestReview } from '#/platform/review';
import { useAppNavigator } from './useAppNavigator';

jest.mock('#/platform/review', () => ({ requestReview: jest.fn(async () => {}) }));

globalThis.fetch = () => new Promise<Response>(() => {});

const open = ({ isLoggedIn = true, isPlaying = false, isWriting = false } = {}) => {
  if (isWriting) unsentTexts.write('1 ticket', { message: 'سلام' });
  renderHook(useAppNavigator, {
    wrapper: ({ children }: PropsWithChildren) => (
      <RequestCacheProvider>
        <AuthContext value={{ ...initialState, isLoggedIn }}>
          <CartContext value={{ ...initialContextState, isPlaying }}>{children}</CartContext>
        </AuthContext>
      </RequestCacheProvider>
    ),
  });
};

beforeEach(() => {
  jest.clearAllMocks();
  unsentTexts.giveUp('1 ticket');
});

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
