import { AppText } from 'design-system';
import { type Ref, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { t } from '#/texts/t';
import { getWebViewVersion, readWebViewVersion, refuseDownloads } from './systemWebView';

/** A page that ends its process by itself would do so for ever. */
const MOST_CRASHES = 3;

interface LastingWebViewProps extends WebViewProps {
  ref?: Ref<WebView>;
  /** The oldest Chromium that understands the page. */
  oldestVersion?: number;
  /** The phone can't show the page, and a word in its place says why. */
  onUnfit?: () => void;
}

/**
 * Made anew when the system ends its process, as it does to save room: what is left is white and deaf.
 * Without a web view on the phone, to make one would end the app.
 */
export function LastingWebView({ oldestVersion = 1, onUnfit, ...props }: LastingWebViewProps) {
  const [version, setVersion] = useState(getWebViewVersion);
  const [ends, setEnds] = useState({ count: 0, crashes: 0 });
  const isUnfit = version !== undefined && version < oldestVersion;

  useEffect(() => {
    if (version === undefined) readWebViewVersion().then(setVersion);
  }, [version]);
  useEffect(() => {
    if (isUnfit) onUnfit?.();
  }, [isUnfit]);

  if (version === undefined) return null;
  if (isUnfit) {
    return (
      <AppText variant="Body_sm" textAlign="center" style={styles.word}>
        {t('errors.webViewUnfit')}
      </AppText>
    );
  }
  return (
    <WebView
      key={ends.count}
      onLoadStart={refuseDownloads}
      {...props}
      onRenderProcessGone={({ nativeEvent }) => {
        const crashes = ends.crashes + Number(nativeEvent.didCrash);
        if (crashes <= MOST_CRASHES) setEnds({ count: ends.count + 1, crashes });
      }}
    />
  );
}

const styles = StyleSheet.create({ word: { padding: 16 } });
