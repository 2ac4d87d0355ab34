import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking';

/**
 * The link that opened the app, or that came before anybody listened: the system may have closed the
 * app in the meantime. It is given once: the app's pages may begin anew while its process lives on.
 */
export function takeLink(): string | null {
  const link = getLinkingURL();
  clearInitialURL();
  return link;
}

/** Tells the links that come from now on, after one that nobody took; the result ends that. */
export function subscribeToLinks(follow: (link: string) => void): () => void {
  const followNewest = () => {
    const link = takeLink();
    if (link) follow(link);
  };
  // The system may speak up only after the link was taken.
  const subscription = addEventListener('url', followNewest);
  followNewest();
  return () => subscription.remove();
}
