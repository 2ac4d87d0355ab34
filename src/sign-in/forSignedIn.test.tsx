/*
 * Counts how often a page wrapped by `forSignedIn` mounts and unmounts while the signed-in user
 * changes around it. The inner page reports through two mocks, and the app is rendered again with
 * another user id to play signing in and out.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { forSignedIn } from './forSignedIn';

const open = jest.fn();
const close = jest.fn();
const Wallet = forSignedIn(() => {
  useEffect(() => {
    open();
    return close;
  }, []);
  return null;
});

const Page = () => null;
const Stack = createStackNavigator();
/**
 * Starts on the wallet with a fixed route key. The key is what the owner is remembered under, so a
 * newly rendered app counts as the same page made anew.
 */
const place = { index: 1, routes: [{ name: 'Home' }, { name: 'Wallet', key: 'wallet' }] };
const appFor = (userId: number | null) => (
  <AuthContext value={{ ...initialState, userId, isLoggedIn: userId !== null }}>
    <NavigationContainer initialState={place}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Page} />
        <Stack.Screen name="Wallet" component={Wallet} />
        <Stack.Screen name="AuthStack" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  </AuthContext>
);

const [sara, reza] = [1, 3];
beforeEach(() => jest.clearAllMocks());

// Signing out and back in leaves the counts at 1 and 0, which shows that the page stayed mounted;
// another user's id then unmounts it.
test('a personal page opens for its owner, waits for them, and is nobody else’s', () => {
  const app = render(appFor(null));
  const become = (userId: number | null) => {
    app.rerender(appFor(userId));
    return { opened: open.mock.calls.length, closed: close.mock.calls.length };
  };

  expect(open).not.toHaveBeenCalled();
  expect(become(sara)).toEqual({ opened: 1, closed: 0 });
  expect(become(null)).toEqual({ opened: 1, closed: 0 });
  expect(become(sara)).toEqual({ opened: 1, closed: 0 });
  expect(become(reza)).toEqual({ opened: 1, closed: 1 });
});

test('made anew after a refused sign-in, it still waits for its owner alone', () => {
  // Makes user 1 the remembered owner of the key and leaves that behind for the next app.
  render(appFor(sara)).unmount();
  const app = render(appFor(null));
  app.rerender(appFor(reza));
  // The one opening is the first render's: user 3 got nothing.
  expect(open).toHaveBeenCalledTimes(1);

  app.unmount();
  render(appFor(null)).rerender(appFor(sara));
  expect(open).toHaveBeenCalledTimes(2);
});
