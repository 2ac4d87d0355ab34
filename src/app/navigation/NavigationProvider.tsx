import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useTheme } from 'design-system';
import { type PropsWithChildren, useRef, useState } from 'react';
import { navigationRef } from '#/core/navigation/navigationRef';
import { setCurrentScreen } from '#/platform/analytics';
import { hideLaunchScreen } from '#/platform/launchScreen';
import { followNavigation } from './followNavigation';
import { notePlace, takePlace } from './lastPlace';
import { linking, readLinkedState } from './linking';

/** Holds every navigator, follows links and tells usage analytics which screen is reached. */
export function NavigationProvider({ children }: PropsWithChildren) {
  const lastScreen = useRef('');
  const [formerPlace] = useState(takePlace);
  const [linkedState] = useState(readLinkedState);
  const { name, color } = useTheme();
  const base = name === 'light' ? DefaultTheme : DarkTheme;

  const handleChange = () => {
    followNavigation();
    notePlace(navigationRef.getRootState());
    const name = navigationRef.getCurrentRoute()?.name ?? '';
    if (name === lastScreen.current) return;
    lastScreen.current = name;
    setCurrentScreen(name);
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      // A link that comes just then leads on from there.
      linking={formerPlace ? { ...linking, getInitialURL: () => null } : linking}
      initialState={formerPlace ?? linkedState}
      // The ground of every page; only those of the older theme have one of their own, by night.
      theme={{ ...base, colors: { ...base.colors, background: color.bg.primary } }}
      documentTitle={{ enabled: false }}
      onReady={() => {
        hideLaunchScreen();
        handleChange();
      }}
      onStateChange={handleChange}
    >
      {children}
    </NavigationContainer>
  );
}
