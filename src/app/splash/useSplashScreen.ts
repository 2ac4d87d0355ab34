import { useEffect, useRef } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useConnectionStatus } from '#/core/useConnectionStatus';
import { preloadHome } from '#/home/preloadHome';

const BRAND_TIME = 500;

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
    preloadHome();
    navigation.preload('MainStack');
    setTimeout(() => leave(() => navigation.replace('MainStack')), BRAND_TIME);
  }, [connected]);

  return {
    isConnected: connected,
    openDownloads: () =>
      leave(() =>
        navigation.replace('MainStack', { screen: 'MyCourses', params: { inOfflineMode: true } }),
      ),
  };
}
