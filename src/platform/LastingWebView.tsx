import { type Ref, useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/** A page that ends its process by itself would do so for ever. */
const MOST_CRASHES = 3;

/** Made anew when the system ends its process, as it does to save room: what is left is white and deaf. */
export function LastingWebView({ ref, ...props }: WebViewProps & { ref?: Ref<WebView> }) {
  const [ends, setEnds] = useState({ count: 0, crashes: 0 });
  return (
    <WebView
      key={ends.count}
      ref={ref}
      {...props}
      onRenderProcessGone={({ nativeEvent }) => {
        const crashes = ends.crashes + Number(nativeEvent.didCrash);
        if (crashes <= MOST_CRASHES) setEnds({ count: ends.count + 1, crashes });
      }}
    />
  );
}
