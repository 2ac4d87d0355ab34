import { requireOptionalNativeModule } from 'expo';
import type { WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';

/** See `modules/web-view`; tests run without it. */
interface SystemWebView {
  getUserAgent(): Promise<string>;
  /** Of the web view with this number. */
  refuseDownloads(tag: number): Promise<void>;
  forgetVisits(): Promise<void>;
}

const systemWebView = requireOptionalNativeModule<SystemWebView>('SystemWebView');

/** The version of Chromium in the phone's web view: known once one has been there. */
let version = systemWebView ? undefined : Number.POSITIVE_INFINITY;
export const getWebViewVersion = () => version;

/** 0 while the phone has none, as when it is switched off or just being renewed. */
export async function readWebViewVersion(): Promise<number> {
  try {
    const agent = await systemWebView?.getUserAgent();
    if (agent) version = Number(/Chrome\/(\d+)/.exec(agent)?.[1]);
    return version ?? 0;
  } catch (error) {
    console.warn('The phone has no web view', error);
    return 0;
  }
}

/** Keeps a page that begins to load from saving files on the phone. */
export function refuseDownloads({ nativeEvent }: WebViewNavigationEvent) {
  const { target } = nativeEvent as unknown as { target: number };
  systemWebView?.refuseDownloads(target).catch(() => {});
}

/** Whoever signed in on a web page is signed in there no longer. */
export function forgetWebVisits() {
  systemWebView?.forgetVisits().catch(() => {});
}
