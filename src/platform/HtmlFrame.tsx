import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

/** What a page tells when it posts a text to the app. */
export interface PageMessageEvent {
  nativeEvent: { data: string };
}

export interface HtmlFrameProps {
  /** A whole document. It has no address, so it reaches neither the app's files nor its data. */
  html: string;
  onMessage: (event: PageMessageEvent) => void;
}

/** Shows a document that never scrolls and never goes elsewhere, and fills its parent. */
export function HtmlFrame({ html, onMessage }: HtmlFrameProps) {
  return (
    <WebView
      source={{ html }}
      style={styles.frame}
      containerStyle={styles.container}
      scrollEnabled={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      setBuiltInZoomControls={false}
      setSupportMultipleWindows={false}
      // Without a wide list the view itself would hand a refused address to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
      onMessage={onMessage}
    />
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: 'transparent' },
  // A page without any height is not laid out, and could never tell its own.
  container: { minHeight: 1 },
});
