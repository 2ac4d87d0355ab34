import { useEffect, useRef } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useConnectionStatus } from '#/core/useConnectionStatus';
import { preloadHome } from '#/home/preloadHome';

const BRAND_TIME = 500;
/** The brand stays longer while Home has nothing to show, but not for ever. */
const PATIENCE = 2_000;

const wait = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

export function useSplashScreen() {
  const navigation = useAppNavigation();
  const { connected } = useConnectionStatus();
  const hasLeft = useRef(false);

  const leave = (openTab: () => void) => {
    // The connection may flap, and the user may choose the downloads meanwhile.
    if (hasLeft.current) return;
    hasLeft.current = true;
    openTab();
  };

  useEffect(() => {
    if (!connected) return;
    const isHomeReady = Promise.race([preloadHome(), wait(PATIENCE)]);
    navigation.preload('MainStack');
    Promise.all([isHomeReady, wait(BRAND_TIME)]).then(() =>
      leave(() => navigation.replace('MainStack')),
    );
  }, [connected]);

  return {
    isConnected: connected,
    openDownloads: () =>
      leave(() =>
        navigation.replace('MainStack', { screen: 'MyCourses', params: { inOfflineMode: true } }),
      ),
  };
}
