import { useAuth } from '#/core/auth/useAuth';
import { type Destination, useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { PageMessageEvent } from '#/platform/HtmlFrame';
import { parseHtmlContentUrl } from '../links/parseHtmlContentUrl';
import { useOpenLink } from '../links/useOpenLink';

/** Opens what a page asks for when a link in it is tapped. */
export function useLinkMessages() {
  const navigation = useAppNavigation();
  const { isLoggedIn } = useAuth();
  const openLink = useOpenLink();

  return (event: PageMessageEvent) => {
    const link = parseHtmlContentUrl(event);
    if (link.isExternal) {
      openLink(link.url);
    } else if (link.screenKey === 'AuthStack' && isLoggedIn) {
      navigation.navigate('AccountInfo');
    } else if (link.screenKey === 'MyCourses') {
      // A tab is reached through the route that holds the tabs.
      navigation.openTab('MyCourses');
    } else {
      navigation.navigate(...([link.screenKey, link.params] as Destination));
    }
  };
}
