import { createStackNavigator } from '@react-navigation/stack';
import { Suspense } from 'react';
import type { SignInParams } from '#/core/navigation/routeParams';
import { signInRoutes } from './signInRoutes';

const Stack = createStackNavigator<SignInParams>();

export function AuthNavigator() {
  return (
    <Stack.Navigator
      screenLayout={({ children }) => <Suspense>{children}</Suspense>}
      screenOptions={{ headerShown: false }}
    >
      {signInRoutes.map(({ name, component }) => (
        <Stack.Screen key={name} name={name as keyof SignInParams} component={component} />
      ))}
    </Stack.Navigator>
  );
}
