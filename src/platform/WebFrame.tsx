import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

/** Another site's page inside one of the app's own, such as a video of a film site. It fills its parent. */
export const WebFrame = ({ address }: { address: string }) => (
  <WebView
    source={{ uri: address }}
    style={styles.frame}
    domStorageEnabled
    allowsFullscreenVideo
    nestedScrollEnabled
    // Without a wide list the view itself would hand other addresses to the system.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => /^(https?|about):/.test(url)}
  />
);

const styles = StyleSheet.create({ frame: { backgroundColor: 'transparent' } });
