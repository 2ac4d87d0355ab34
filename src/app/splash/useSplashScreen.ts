import { useEffect, useRef } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useConnectionStatus } from '#/core/useConnectionStatus';
import { preloadHome } from '#/home/preloadHome';
import { launchedAt } from '#/platform/launchScreen';

const BRAND_TIME = 500;
/** The brand stays longer while Home has nothing to show, but not for ever. */
const PATIENCE = 2_000;
/** In which Home's first cards are drawn once they have come. */
const DRAWING_TIME = 30;

const wait = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

export function useSplashScreen() {
  const navigation = useAppNavigation();
  const { connected } = useConnectionStatus();
  const hasLeft = useRef(false);
  const brandShownAt = useRef(launchedAt);

  const leave = (openTab: () => void) => {
    // The connection may flap, and the user may choose the downloads meanwhile.
    if (hasLeft.current) return;
    hasLeft.current = true;
    openTab();
  };

  useEffect(
    () => () => {
      // A link took this page's place.
      hasLeft.current = true;
    },
    [],
  );

  useEffect(() => {
    if (!connected) {
      return () => {
        brandShownAt.current = performance.now();
      };
    }
    const isHomeReady = Promise.race([
      preloadHome().then(() => wait(DRAWING_TIME)),
      wait(PATIENCE),
    ]);
    navigation.preload('MainStack');
    Promise.all([isHomeReady, wait(brandShownAt.current + BRAND_TIME - performance.now())]).then(
      () => leave(() => navigation.replace('MainStack')),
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
