/*
 * Gets reCAPTCHA tokens by running the service's script in a hidden web view. getToken keeps the
 * request in a ref and injects a call of the page's execute; the page posts back a token or a
 * failure, and handleMessage settles the kept request with it. The page also tells when it begins
 * to listen, and the request is then put to it once more, so one that came before the page was
 * ready is not lost.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebView, WebViewMessageEvent } from 'react-native-webview';
import { t } from '#/texts/t';
import { LastingWebView } from './LastingWebView';
import { readWebViewVersion } from './systemWebView';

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
  reject(cause: string): void;
}

type PageMessage = { isListening: true } | { token: string } | { failure: string };

const LONGEST_WAIT_MS = 30_000;

/** Google's reCAPTCHA v3 in a page that nobody sees. It answers one request at a time. */
export function Recaptcha({ ref, siteKey, pageAddress }: RecaptchaProps) {
  const page = useRef<WebView>(null);
  const wanted = useRef<Wanted>(null);

  const askPage = () => {
    // Quoted as JSON, the action lands in the script as a string literal: login becomes "login".
    // Before the first request this is undefined, and nothing is injected.
    const action = JSON.stringify(wanted.current?.action);
    // A page that has not yet set execute skips the call; its isListening message brings it here
    // again.
    if (action) page.current?.injectJavaScript(`window.execute && execute(${action}); true;`);
  };

  useImperativeHandle(ref, () => ({
    async getToken(action) {
      // Version 0 is below the lowest that LastingWebView accepts by default, so no page would be
      // there to answer. Failing here spares the caller the whole wait.
      if ((await readWebViewVersion()) === 0) throw new Error(t('errors.webViewUnfit'));
      return new Promise((resolve, fail) => {
        const reject = (cause: string) =>
          fail(new Error(t('common.defaultNetworkError'), { cause }));
        wanted.current = { action, resolve, reject };
        askPage();
        // The timer is left running after an answer: a promise that has settled ignores a later
        // reject. The last argument reaches reject as its cause.
        setTimeout(reject, LONGEST_WAIT_MS, 'The captcha did not answer.');
      });
    },
  }));

  function handleMessage({ nativeEvent }: WebViewMessageEvent) {
    const message: PageMessage = JSON.parse(nativeEvent.data);
    // Also sent by a page that was made anew after its process ended, which knows nothing of the
    // request put to the old one.
    if ('isListening' in message) askPage();
    else if ('token' in message) wanted.current?.resolve(message.token);
    else wanted.current?.reject(message.failure);
  }

  return (
    <View style={styles.hidden}>
      <LastingWebView
        ref={page}
        source={{ html: createPage(siteKey), baseUrl: pageAddress }}
        originWhitelist={['*']}
        onMessage={handleMessage}
      />
    </View>
  );
}

/** Loads the service at once, and again for the next request when it could not be reached. */
const createPage = (siteKey: string) => `<!doctype html>
<body>
<script>
  const tell = (message) => ReactNativeWebView.postMessage(JSON.stringify(message));
  let service = loadService();
  function loadService() {
    const loading = new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = 'https://www.google.com/recaptcha/api.js?render=${encodeURIComponent(siteKey)}';
      script.onload = () => grecaptcha.ready(resolve);
      script.onerror = () => reject('The script of the captcha did not load.');
      document.body.append(script);
    });
    loading.catch(() => { service = null; });
    return loading;
  }
  window.execute = async (action) => {
    try {
      service = service || loadService();
      await service;
      tell({ token: await grecaptcha.execute(${JSON.stringify(siteKey)}, { action }) });
    } catch (failure) {
      tell({ failure: String(failure) });
    }
  };
  tell({ isListening: true });
</script>`;

const styles = StyleSheet.create({
  // The system stops the scripts of a page without any size.
  hidden: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
