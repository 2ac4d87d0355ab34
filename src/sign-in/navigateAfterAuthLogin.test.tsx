/*
 * Mounts a navigator on the shared `navigationRef` with a chosen stack of routes, runs the
 * navigation that follows a sign-in, and compares the route names left on the root stack. The
 * pages render nothing, because just the list of routes is looked at.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { navigationRef } from '#/core/navigation/navigationRef';
import type { RootParams } from '#/core/navigation/routeParams';
import { navigateAfterAuthLogin } from './navigateAfterAuthLogin';

const Stack = createStackNavigator<RootParams>();
const Page = () => null;

/**
 * The last name becomes the focused route: three names give index 2.
 */
function open(...names: (keyof RootParams)[]) {
  render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ index: names.length - 1, routes: names.map((name) => ({ name })) }}
    >
      <Stack.Navigator>
        <Stack.Screen name="MainStack" component={Page} />
        <Stack.Screen name="ProductInfo" component={Page} />
        <Stack.Screen name="AuthStack" component={Page} />
        <Stack.Screen name="SubscriptionCheckout" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

// A lone AuthStack has nothing to pop back to, so MainStack replaces it. In the last row plan 7 is
// passed, yet without an AuthStack in the stack no checkout opens.
test.each([
  ['a course', ['MainStack', 'ProductInfo', 'AuthStack'], undefined, ['MainStack', 'ProductInfo']],
  ['a link, with nothing beneath', ['AuthStack'], undefined, ['MainStack']],
  ['a plan', ['MainStack', 'AuthStack'], 7, ['MainStack', 'SubscriptionCheckout']],
  ['a place that was left already', ['MainStack', 'ProductInfo'], 7, ['MainStack', 'ProductInfo']],
] as const)('signing in from %s', (_, names, planId, expected) => {
  open(...names);
  act(() => navigateAfterAuthLogin(planId));
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(expected);
});
