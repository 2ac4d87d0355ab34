import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { WebView } from 'react-native-webview';
import { LastingWebView } from './LastingWebView';
import { useIsPageAtRest } from './useIsPageAtRest';

/** What a page tells when it posts a text to the app. */
export interface PageMessageEvent {
  nativeEvent: { data: string };
}

export interface HtmlFrameHandle {
  /** Hands a text to the page, which gets it as a `message` event. */
  post(text: string): void;
  /** What is typed goes to the page. */
  focus(): void;
}

export interface HtmlFrameProps {
  ref?: Ref<HtmlFrameHandle>;
  /** A whole document. It has no address, so it reaches neither the app's files nor its data. */
  html: string;
  onMessage: (event: PageMessageEvent) => void;
  /** The page scrolls on its own, whatever it stands in. Without it a swipe moves the screen. */
  hasOwnScroll?: boolean;
  /** The phone can't show the page, and a word in its place says why. */
  onUnfit?: () => void;
}

/** The app's own pages are written for the web view that came with Android 8. */
const OLDEST_CHROMIUM = 58;

/** Shows a document that never goes elsewhere, and fills its parent. */
export function HtmlFrame({ ref, html, onMessage, hasOwnScroll = false, onUnfit }: HtmlFrameProps) {
  const page = useRef<WebView>(null);
  const screen = useWindowDimensions();
  const isAtRest = useIsPageAtRest();
  const [isLong, setIsLong] = useState(false);
  useImperativeHandle(ref, () => ({
    post: (text) => page.current?.postMessage(text),
    focus: () => page.current?.requestFocus(),
  }));

  return (
    <LastingWebView
      ref={page}
      source={{ html }}
      oldestVersion={OLDEST_CHROMIUM}
      onUnfit={onUnfit}
      style={styles.frame}
      containerStyle={styles.container}
      scrollEnabled={hasOwnScroll}
      nestedScrollEnabled={hasOwnScroll}
      overScrollMode="never"
      // Drawn by software it has to fit into one picture, which is no larger than the screen.
      onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > screen.height)}
      androidLayerType={hasOwnScroll || (isLong && isAtRest) ? 'none' : 'software'}
      showsVerticalScrollIndicator={false}
      setBuiltInZoomControls={false}
      setSupportMultipleWindows={false}
      // Without a wide list the view itself would hand a refused address to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
      // The page has no address. What has one is a frame in it, which may be anybody's.
      onMessage={(event) => !event.nativeEvent.url.startsWith('http') && onMessage(event)}
    />
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: 'transparent' },
  // A page without any height is not laid out, and could never tell its own.
  container: { minHeight: 1 },
});
