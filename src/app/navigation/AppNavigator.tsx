import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackCardStyleInterpolator,
  TransitionPresets,
} from '@react-navigation/stack';
import { AboveKeyboard, forgetKeyboard, PagesBelowLayers } from 'design-system/foundation';
import { useEffect } from 'react';
import { Animated, StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CartProvider } from '#/cart/CartProvider';
import type { RootParams } from '#/core/navigation/routeParams';
import { ToastHost } from '#/widgets/toasts/ToastHost';
import { SplashScreen } from '../splash/SplashScreen';
import { AppUpdateSheet } from '../updates/AppUpdateSheet';
import { ForceUpdateScreen } from '../updates/ForceUpdateScreen';
import { useAppUpdate } from '../updates/useAppUpdate';
import { AuthNavigator } from './AuthNavigator';
import { BottomNavigation } from './BottomNavigation';
import { useBarColor } from './barColor';
import { frameScreen } from './frameScreen';
import { HastyPressGuard } from './HastyPressGuard';
import { keepPagesInOrder } from './keepPagesInOrder';
import { LayerGuard } from './LayerGuard';
import { RouteHeaderBar } from './RouteHeaderBar';
import { rootRoutes } from './rootRoutes';
import { useAppNavigator } from './useAppNavigator';

const Stack = createStackNavigator<RootParams>();

/** The tabs stand ready behind the brand, which gives way to them; only what opens over them moves them. */
const standingCard: StackCardStyleInterpolator = (props) =>
  CardStyleInterpolators.forScaleFromCenterAndroid({
    ...props,
    current: { progress: new Animated.Value(1) },
  });

export function AppNavigator() {
  const backgroundColor = useBarColor();
  useEffect(forgetKeyboard, []);
  return (
    <CartProvider>
      {/* The host of the sheets: they read all that stands above, and lie under toasts and snacks. */}
      <BottomSheetModalProvider>
        <PagesBelowLayers>
          <SafeAreaView style={{ flex: 1, backgroundColor }}>
            <AboveKeyboard>
              <RootStack />
            </AboveKeyboard>
          </SafeAreaView>
        </PagesBelowLayers>
      </BottomSheetModalProvider>
      <LayerGuard />
      <ToastHost />
    </CartProvider>
  );
}

function RootStack() {
  useAppNavigator();
  const { forcedUpdate, offeredUpdate, closeOffer } = useAppUpdate();

  return (
    <>
      <StatusBar barStyle="dark-content" />
      <Stack.Navigator
        initialRouteName={forcedUpdate ? 'ForceUpdate' : 'Splash'}
        layout={({ state, children }) => (
          <>
            {children}
            <HastyPressGuard state={state} />
          </>
        )}
        UNSTABLE_router={keepPagesInOrder}
        screenLayout={frameScreen}
        screenOptions={{
          headerShown: false,
          freezeOnBlur: true,
          // In a browser a page would else grow with its content, its bars with it.
          cardStyle: { flex: 1 },
          ...TransitionPresets.ScaleFromCenterAndroid,
        }}
      >
        <Stack.Screen name="Splash" component={SplashScreen} />
        {forcedUpdate ? (
          <Stack.Screen
            name="ForceUpdate"
            component={ForceUpdateScreen}
            initialParams={{ appUpdate: forcedUpdate }}
          />
        ) : (
          <>
            <Stack.Screen name="AuthStack" component={AuthNavigator} />
            <Stack.Screen
              name="MainStack"
              component={BottomNavigation}
              options={{ cardStyleInterpolator: standingCard }}
            />
            {rootRoutes.map(({ name, component, getId, header }) => (
              <Stack.Screen
                key={name}
                name={name as keyof RootParams}
                component={component}
                getId={getId}
                // A link may bring none; its screen then misses them one by one.
                initialParams={{}}
                options={
                  header && {
                    headerShown: true,
                    header: (props) => <RouteHeaderBar header={header} {...props} />,
                  }
                }
              />
            ))}
          </>
        )}
      </Stack.Navigator>
      <AppUpdateSheet
        visible={offeredUpdate !== null}
        onClose={closeOffer}
        appUpdateObject={offeredUpdate}
      />
    </>
  );
}
