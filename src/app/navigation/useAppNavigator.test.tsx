import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CartContext, initialContextState } from '#/cart/CartContext';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import type { Course } from '#/core/records/Course';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { storage } from '#/core/storage';
import { OfflineProductsContext } from '#/offline/useOfflineProducts';
import { requestReview } from '#/platform/review';
import { useAppNavigator } from './useAppNavigator';

jest.mock('#/platform/review', () => ({ requestReview: jest.fn(async () => {}) }));

const fetchMock = jest.fn((..._call: Parameters<typeof fetch>) => new Promise<Response>(() => {}));
globalThis.fetch = fetchMock;

const removeCourse = jest.fn(async () => {});
const items = [11, 12, 13].map((id) => ({ product: { product: { id } } as Course, lessonIds: [] }));

const open = ({ isLoggedIn = true, isPlaying = false } = {}) =>
  renderHook(useAppNavigator, {
    wrapper: ({ children }: PropsWithChildren) => (
      <RequestCacheProvider>
        <AuthContext value={{ ...initialState, isLoggedIn }}>
          <OfflineProductsContext value={{ items, removeCourse }}>
            <CartContext value={{ ...initialContextState, isPlaying }}>{children}</CartContext>
          </OfflineProductsContext>
        </AuthContext>
      </RequestCacheProvider>
    ),
  });

beforeEach(() => jest.clearAllMocks());

test.each([
  ['who knows the app', { minutes: 15, videos: 1 }, true],
  ['who is new', { minutes: 14, videos: 1 }, false],
  ['who finished no video', { minutes: 15, videos: 0 }, false],
  ['who watches one', { minutes: 15, videos: 1, isPlaying: true }, false],
  ['who is a guest', { minutes: 15, videos: 1, isLoggedIn: false }, false],
])(
  'a review is asked for when it is due: someone %s',
  (_, { minutes, videos, ...state }, isAsked) => {
    jest.spyOn(storage, 'getUsageTime').mockReturnValue(minutes);
    jest.spyOn(storage, 'getWatchedVide').mockReturnValue(videos);
    open(state);
    expect(requestReview).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  },
);

test('downloaded courses that the user lost are removed, the others stay', async () => {
  fetchMock.mockImplementation(async (url) => {
    const reply = String(url).includes('access') ? { invalid_product_ids: [12] } : {};
    return new Response(JSON.stringify(reply));
  });
  open();
  await waitFor(() => expect(removeCourse).toHaveBeenCalled());
  expect(removeCourse.mock.calls).toEqual([['12']]);
  const [, request] = fetchMock.mock.calls.find(([url]) => String(url).includes('access')) ?? [];
  expect(request?.body).toBe('{"product_ids":[11,12,13]}');
});
