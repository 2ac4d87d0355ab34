import type { AnyParams } from '#/core/navigation/routeParams';
import { defaultFilter } from '#/core/records/ExploreParams';
import { WEBSITE_HOST } from '#/core/websiteHost';
import type { PageMessageEvent } from '#/platform/HtmlFrame';
import { readPageMessage } from '../html/readPageMessage';

/** A page of the web site that the app shows itself. */
export type SiteLinkEntry = {
  [Name in keyof AnyParams]: {
    isExternal: false;
    url: string;
    screenKey: Name;
    params: AnyParams[Name];
  };
}[keyof AnyParams];

interface ExternalLink {
  isExternal: true;
  /** Empty when the message named none. */
  url: string;
}

const siteLinks: SiteLinkEntry[] = [
  {
    isExternal: false,
    url: `https://${WEBSITE_HOST}/register`,
    screenKey: 'AuthStack',
    params: undefined,
  },
  {
    isExternal: false,
    url: `https://${WEBSITE_HOST}/login`,
    screenKey: 'AuthStack',
    params: undefined,
  },
  {
    isExternal: false,
    url: `http://${WEBSITE_HOST}/lost-password`,
    screenKey: 'AuthStack',
    params: { screen: 'ForgotPass' },
  },
  {
    isExternal: false,
    url: `https://${WEBSITE_HOST}/my-account`,
    screenKey: 'MyCourses',
    params: undefined,
  },
  {
    isExternal: false,
    url: `http://${WEBSITE_HOST}/free-courses`,
    screenKey: 'Explore',
    params: { startWithSearch: false, filters: { ...defaultFilter, costType: 'free' } },
  },
  {
    isExternal: false,
    url: `https://${WEBSITE_HOST}/social-networks`,
    screenKey: 'ContactUs',
    params: undefined,
  },
];

/** Where a link that was tapped inside an HTML page leads. */
export function parseHtmlContentUrl(event: PageMessageEvent): SiteLinkEntry | ExternalLink {
  const message = readPageMessage(event);
  const url = typeof message.url === 'string' ? message.url : '';
  return siteLinks.find((link) => link.url === url) ?? { isExternal: true, url };
}
