import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { t } from '#/texts/t';

export interface RecaptchaClient {
  /** A proof that a person acts; waits until the service is ready. */
  getToken(action: string): Promise<string>;
}

export interface RecaptchaProps {
  ref: Ref<RecaptchaClient>;
  siteKey: string;
  /** The page that the site key belongs to. */
  pageAddress: string;
}

interface Wanted {
  action: string;
  resolve(token: string): void;
  reject(failure: Error): void;
}

type PageMessage = { isReady: true } | { token: string } | { failure: string };

/** Google's reCAPTCHA v3 in a page that nobody sees. It answers one request at a time. */
export function Recaptcha({ ref, siteKey, pageAddress }: RecaptchaProps) {
  const page = useRef<WebView>(null);
  const state = useRef<'loading' | 'ready' | 'failed'>('loading');
  const wanted = useRef<Wanted>(null);

  const askPage = () =>
    page.current?.injectJavaScript(`execute(${JSON.stringify(wanted.current?.action)}); true;`);

  useImperativeHandle(ref, () => ({
    getToken: (action) =>
      new Promise((resolve, reject) => {
        wanted.current = { action, resolve, reject };
        if (state.current === 'ready') askPage();
        if (state.current === 'failed') {
          state.current = 'loading';
          page.current?.reload();
        }
      }),
  }));

  function handleMessage({ nativeEvent }: WebViewMessageEvent) {
    const message: PageMessage = JSON.parse(nativeEvent.data);
    if ('isReady' in message) {
      state.current = 'ready';
      if (wanted.current) askPage();
    } else if ('token' in message) {
      wanted.current?.resolve(message.token);
    } else {
      fail(message.failure);
    }
  }

  function handleLoadFailure() {
    state.current = 'failed';
    fail('The page of the captcha did not load.');
  }

  function fail(cause: string) {
    wanted.current?.reject(new Error(t('common.defaultNetworkError'), { cause }));
  }

  return (
    <View style={styles.hidden}>
      <WebView
        ref={page}
        source={{ html: createPage(siteKey), baseUrl: pageAddress }}
        originWhitelist={['*']}
        onMessage={handleMessage}
        onError={handleLoadFailure}
        onHttpError={handleLoadFailure}
      />
    </View>
  );
}

const createPage = (siteKey: string) => `<!doctype html>
<script>
  const tell = (message) => ReactNativeWebView.postMessage(JSON.stringify(message));
  const fail = (error) => tell({ failure: String(error) });
  const execute = async (action) => {
    try {
      tell({ token: await grecaptcha.execute(${JSON.stringify(siteKey)}, { action }) });
    } catch (error) {
      fail(error);
    }
  };
</script>
<script
  src="https://www.google.com/recaptcha/api.js?render=${encodeURIComponent(siteKey)}"
  onload="grecaptcha.ready(() => tell({ isReady: true }))"
  onerror="fail('The script of the captcha did not load.')"
></script>`;

const styles = StyleSheet.create({
  // The system stops the scripts of a page without any size.
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
