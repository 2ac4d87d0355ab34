import { requireOptionalNativeModule } from 'expo';

/** See `modules/web-view`; tests run without it. */
const systemWebView = requireOptionalNativeModule<{ getUserAgent(): Promise<string> }>(
  'SystemWebView',
);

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
