import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LastingWebView } from './LastingWebView';
import { forgetWebVisits } from './systemWebView';

export interface WebPageProps {
  address: string;
  /** Told of each address that the page goes to, some of them twice. True keeps it from loading. */
  onVisit: (address: string) => boolean;
  /** A page could not be loaded. */
  onFailure: () => void;
}

/** Another web site's page, which fills its parent. */
export function WebPage({ address, onVisit, onFailure }: WebPageProps) {
  useEffect(() => forgetWebVisits, []);

  return (
    <LastingWebView
      source={{ uri: address }}
      // Whoever signed in there last must not be signed in here unasked.
      incognito
      javaScriptEnabled
      domStorageEnabled
      setSupportMultipleWindows={false}
      startInLoadingState
      onError={onFailure}
      // Over the system's own words on the failure, which are in English.
      renderError={() => <View style={styles.blank} />}
      onShouldStartLoadWithRequest={({ url }) => !onVisit(url)}
      onNavigationStateChange={({ url }) => onVisit(url)}
    />
  );
}

const styles = StyleSheet.create({
  blank: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
