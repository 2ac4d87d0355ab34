import { WebView } from 'react-native-webview';

export interface WebPageProps {
  address: string;
  /** Told of each address that the page goes to, some of them twice. True keeps it from loading. */
  onVisit: (address: string) => boolean;
}

/** Another web site's page, which fills its parent. */
export const WebPage = ({ address, onVisit }: WebPageProps) => (
  <WebView
    source={{ uri: address }}
    javaScriptEnabled
    domStorageEnabled
    setSupportMultipleWindows={false}
    onShouldStartLoadWithRequest={({ url }) => !onVisit(url)}
    onNavigationStateChange={({ url }) => onVisit(url)}
  />
);
