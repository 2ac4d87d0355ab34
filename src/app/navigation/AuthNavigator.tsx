import { createStackNavigator } from '@react-navigation/stack';
import type { SignInParams } from '#/core/navigation/routeParams';
import { signInRoutes } from '#/sign-in/routes';
import { frameScreen } from './frameScreen';
import { toNamedRoutes } from './toNamedRoutes';

const Stack = createStackNavigator<SignInParams>();
const routes = toNamedRoutes(signInRoutes);

export function AuthNavigator() {
  return (
    <Stack.Navigator
      screenLayout={frameScreen}
      // The card style keeps a page as high as the browser's window, as in the root stack.
      screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
    >
      {routes.map(({ name, component }) => (
        <Stack.Screen
          key={name}
          name={name as keyof SignInParams}
          component={component}
          initialParams={{}}
        />
      ))}
    </Stack.Navigator>
  );
}
