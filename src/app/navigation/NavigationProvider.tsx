import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useTheme } from 'design-system';
import { type PropsWithChildren, useRef, useState } from 'react';
import { navigationRef } from '#/core/navigation/navigationRef';
import { setCurrentScreen } from '#/platform/analytics';
import { hideLaunchScreen } from '#/platform/launchScreen';
import { followNavigation } from './followNavigation';
import { linking, readLinkedState } from './linking';

/** Holds every navigator, follows links and tells usage analytics which screen is reached. */
export function NavigationProvider({ children }: PropsWithChildren) {
  const lastScreen = useRef('');
  const [initialState] = useState(readLinkedState);
  const [follow] = useState(followNavigation);
  const { name, color } = useTheme();
  const base = name === 'light' ? DefaultTheme : DarkTheme;

  const handleChange = () => {
    follow();
    const name = navigationRef.getCurrentRoute()?.name ?? '';
    if (name === lastScreen.current) return;
    lastScreen.current = name;
    setCurrentScreen(name);
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      initialState={initialState}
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
