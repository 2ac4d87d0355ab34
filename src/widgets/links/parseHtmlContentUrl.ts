import type { Destination } from '#/core/navigation/useAppNavigation';
import { searchFor } from '#/core/records/ExploreParams';
import { WEBSITE_HOST } from '#/core/websiteHost';
import type { PageMessageEvent } from '#/platform/HtmlFrame';
import { readPageMessage } from '../html/readPageMessage';

/** A page of the web site that the app shows itself. */
export interface SiteLinkEntry {
  isExternal: false;
  url: string;
  screenKey: Destination[0];
  params: Destination[1];
}

interface ExternalLink {
  isExternal: true;
  /** Empty when the message named none. */
  url: string;
}

const sitePages = new Map<string, Destination>([
  [`https://${WEBSITE_HOST}/register`, ['AuthStack']],
  [`https://${WEBSITE_HOST}/login`, ['AuthStack']],
  [`http://${WEBSITE_HOST}/lost-password`, ['AuthStack', { screen: 'ForgotPass' }]],
  [`https://${WEBSITE_HOST}/my-account`, ['MyCourses']],
  [`http://${WEBSITE_HOST}/free-courses`, searchFor({ costType: 'free' })],
  [`https://${WEBSITE_HOST}/social-networks`, ['ContactUs']],
]);

/** Where a link that was tapped inside an HTML page leads. */
export function parseHtmlContentUrl(event: PageMessageEvent): SiteLinkEntry | ExternalLink {
  const message = readPageMessage(event);
  const url = typeof message.url === 'string' ? message.url : '';
  const page = sitePages.get(url);
  if (!page) return { isExternal: true, url };
  const [screenKey, params] = page;
  return { isExternal: false, url, screenKey, params };
}
