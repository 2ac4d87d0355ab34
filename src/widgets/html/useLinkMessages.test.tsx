/*
 * Checks where a tapped link leads, by who taps it and whether free mode is on. Each case renders
 * the hook inside both contexts, hands a message to the function it returns, and compares the
 * calls of two mocks: moves within the app and addresses opened outside it.
 */
import { renderHook } from '@testing-library/react-native';
import { AppConfigContext } from '#/core/appConfig/useAppConfig';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { openUrl } from '#/platform/openUrl';
import { useLinkMessages } from './useLinkMessages';

/**
 * Jest lifts the mocks above this line and lets them use outer names only if these begin with
 * `mock`.
 */
const mockNavigate = jest.fn();
jest.mock('#/core/navigation/useAppNavigation', () => ({
  // Both ways to move share one mock, so the cases don't tell them apart.
  useAppNavigation: () => ({ navigate: mockNavigate, openTab: mockNavigate }),
}));
jest.mock('#/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }));

// A list holds the arguments of one move, 'system' expects the address in `openUrl`, and 'nowhere'
// expects neither.
test.each([
  ['a visitor', 'https://sorvenda.org/login', ['AuthStack', undefined]],
  ['a member', 'https://sorvenda.org/login', ['AccountInfo']],
  ['a member', 'https://sorvenda.org/my-account', ['MyCourses']],
  ['a visitor', 'https://example.com/', 'system'],
  ['a visitor', 'intent:#Intent;package=org.sorvenda;end', 'nowhere'],
  ['a visitor in free mode', 'https://example.com/', 'nowhere'],
  ['a visitor in free mode', 'https://sorvenda.org/social-networks', ['ContactUs', undefined]],
])('%s who taps %s gets to %j', (who, url, place) => {
  mockNavigate.mockClear();
  jest.mocked(openUrl).mockClear();
  const config = { freeMode: who.endsWith('free mode'), setFreeMode() {}, retryIpCheck: jest.fn() };

  const { result } = renderHook(useLinkMessages, {
    wrapper: ({ children }) => (
      <AppConfigContext value={{ ...config, ipCheckStatus: 'idle' }}>
        <AuthContext value={{ ...initialState, isLoggedIn: who === 'a member' }}>
          {children}
        </AuthContext>
      </AppConfigContext>
    ),
  });
  result.current({ nativeEvent: { data: JSON.stringify({ url }) } });

  expect(mockNavigate.mock.calls).toEqual(typeof place === 'string' ? [] : [place]);
  expect(jest.mocked(openUrl).mock.calls).toEqual(place === 'system' ? [[url]] : []);
});
