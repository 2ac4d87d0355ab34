import { useEffect, useRef, useState } from 'react';
import { BackHandler, StyleSheet } from 'react-native';
import type { WebView } from 'react-native-webview';
import { LastingWebView } from './LastingWebView';
import { useIsPageAtRest } from './useIsPageAtRest';

const FULL_SCREEN = 'full screen';
const TELL_FULL_SCREEN = `document.addEventListener('fullscreenchange', () =>
  ReactNativeWebView.postMessage(document.fullscreenElement ? '${FULL_SCREEN}' : '')
); true;`;

/** Another site's page inside one of the app's own, such as a video of a film site. It fills its parent. */
export function WebFrame({ address }: { address: string }) {
  const page = useRef<WebView>(null);
  const isAtRest = useIsPageAtRest();
  const [isFullScreen, setIsFullScreen] = useState(false);

  useEffect(() => {
    if (!isFullScreen) return;
    const presses = BackHandler.addEventListener('hardwareBackPress', () => {
      page.current?.injectJavaScript('document.exitFullscreen(); true;');
      // Whatever the page makes of it: the next press leaves the screen.
      setIsFullScreen(false);
      return true;
    });
    return () => presses.remove();
  }, [isFullScreen]);

  return (
    <LastingWebView
      ref={page}
      source={{ uri: address }}
      style={styles.frame}
      androidLayerType={isAtRest ? 'none' : 'software'}
      domStorageEnabled
      allowsFullscreenVideo
      nestedScrollEnabled
      injectedJavaScript={TELL_FULL_SCREEN}
      onMessage={({ nativeEvent }) => setIsFullScreen(nativeEvent.data === FULL_SCREEN)}
      // Without a wide list the view itself would hand other addresses to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => /^(https?|about):/.test(url)}
    />
  );
}

const styles = StyleSheet.create({ frame: { backgroundColor: 'transparent' } });
