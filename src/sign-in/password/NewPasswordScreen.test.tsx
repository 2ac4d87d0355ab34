/*
 * Runs the new-password screen with its real providers and navigator, and replaces `fetch` alone.
 * One table checks which pairs of passwords enable the button, and the other checks what the user
 * sees after each kind of reply. The fields and the button are found by their Persian labels, so a
 * change of those texts breaks the tests.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppText, ThemeProvider } from 'design-system';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AuthProvider } from '#/core/auth/AuthProvider';
import { navigationRef } from '#/core/navigation/navigationRef';
import type { AnyParams } from '#/core/navigation/routeParams';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { storage } from '#/core/storage';
import { NewPasswordScreen } from './NewPasswordScreen';

const fetchMock = jest.fn();
globalThis.fetch = fetchMock;

const Stack = createStackNavigator<Pick<AnyParams, 'NewPassword' | 'MainStack'>>();
/**
 * Given as initial metrics because `SafeAreaProvider` holds back its children until it knows the
 * insets, and no native side measures them here.
 */
const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
/**
 * What the mailed link hands to the screen as route params; the request body is compared with it
 * below.
 */
const LINK = { email: 'sara@example.com', token: 'from-the-link' };

const open = () =>
  render(
    <SafeAreaProvider initialMetrics={PHONE}>
      <ThemeProvider theme="light">
        <RequestCacheProvider>
          <AuthProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen
                  name="NewPassword"
                  component={NewPasswordScreen}
                  initialParams={LINK}
                />
                <Stack.Screen name="MainStack">{() => <AppText>home</AppText>}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </AuthProvider>
        </RequestCacheProvider>
      </ThemeProvider>
    </SafeAreaProvider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  storage.setToken();
  // The reset also forgets earlier calls, so `mock.calls[0]` is the first request of the current
  // test. The new `Response` is needed for each test because a body can be read just once.
  fetchMock.mockReset().mockResolvedValue(new Response('{}'));
});

const field = (name: string) => screen.getByLabelText(name);
const button = () => screen.getByRole('button', { name: 'تغییر رمز عبور' });

// "secret12" has eight characters and is repeated correctly, so the rule on letters and numbers is
// what stops it. "Secret1" as the repetition fails on the match alone.
test.each([
  ['secret12', 'secret12', false],
  ['Secret12', 'Secret1', false],
  ['Secret12', 'Secret12', true],
  ['Secret۱۲۳', 'Secret۱۲۳', false],
])('"%s" with "%s" may be sent: %s', (password, repeated, expected) => {
  open();
  fireEvent.changeText(field('رمز عبور'), password);
  fireEvent.changeText(field('تکرار رمز عبور'), repeated);
  // A missing `disabled` state counts as enabled.
  expect(button().props.accessibilityState?.disabled ?? false).toBe(!expected);
});

const EXPIRED = 'لینک بازیابی منقضی شده است';

// A status of 200 does not mean success: a body without a token shows the general error, and
// `status: false` shows the server's message. Expiry is recognised from an English or a Persian
// message, or from a 410 with an empty body.
test.each([
  [200, { data: { token: 'saras', user: { id: 1 } } }, 'home'],
  [200, { data: {} }, 'مشکلی پیش آمد. لطفاً دوباره تلاش کنید.'],
  [200, { status: false, message: 'رمز تکراری است.' }, 'رمز تکراری است.'],
  [200, { status: false, message: 'Token Expired' }, EXPIRED],
  [200, { status: false, message: 'این لینک منقضی است.' }, EXPIRED],
  [410, {}, EXPIRED],
])('a reply of %i with %j shows "%s"', async (status, body, expected) => {
  // Answers the first request alone; later ones get the empty object set in `beforeEach`.
  fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));
  open();
  fireEvent.changeText(field('رمز عبور'), 'Secret12');
  fireEvent.changeText(field('تکرار رمز عبور'), 'Secret12');
  fireEvent.press(button());
  // Moves the fake clock by a second and lets promises settle in between, so that the reply has
  // been handled and drawn.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText(expected)).toBeTruthy();
  // The address travels as `username` and the link's token as `code`, with `verify_type` telling
  // the two kinds of code apart.
  expect(JSON.parse(fetchMock.mock.calls[0][1].body)).toEqual({
    username: LINK.email,
    code: LINK.token,
    password: 'Secret12',
    password_confirmation: 'Secret12',
    verify_type: 'token',
  });
});
