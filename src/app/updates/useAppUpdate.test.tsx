import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthProvider } from '#/core/auth/AuthProvider';
import { useAuth } from '#/core/auth/useAuth';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { useAppUpdate } from './useAppUpdate';

jest.mock('#/platform/installedBuild', () => ({ installedBuild: 20002008 }));

const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthProvider>{children}</AuthProvider>
  </RequestCacheProvider>
);

test('whoever signs in is not offered the same build a second time', async () => {
  const notice = { target_version: 20002009, frequency: 'every-open' };
  globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(notice)));
  const { result } = renderHook(() => ({ auth: useAuth(), update: useAppUpdate() }), { wrapper });
  await waitFor(() => expect(result.current.update.offeredUpdate).not.toBeNull());

  act(() => result.current.update.closeOffer());
  await act(() => result.current.auth.login({ token: 'saras', user: { id: 1 } }));
  expect(result.current.update.offeredUpdate).toBeNull();
});
