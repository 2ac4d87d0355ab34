import {
  CommonActions,
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native';
import { linkTable } from '#/core/navigation/linkTable';
import { navigationRef } from '#/core/navigation/navigationRef';
import type { RootParams } from '#/core/navigation/routeParams';
import { WEBSITE_HOST } from '#/core/websiteHost';
import { subscribeToLinks, takeLink } from '#/platform/links';
import { readPageAddress } from '#/platform/pageHistory';

export const linking: LinkingOptions<RootParams> = {
  // A browser's page has `pageHistory` for it.
  enabled: readPageAddress() === undefined,
  prefixes: ['sorvenda://'],
  config: linkTable,
  getInitialURL: takeLink,
  subscribe: subscribeToLinks,
  getStateFromPath,
  // While the brand shows, a link is followed as if it had started the app: the tabs, drawn ahead
  // out of sight, would swallow one that leads to them.
  getActionFromState: (state, options) =>
    navigationRef.getRootState()?.routes[0]?.name === 'Splash'
      ? CommonActions.reset(state)
      : getActionFromState(state, options),
};

/** Where the address of a browser's page leads. */
export function readLinkedState() {
  const address = readPageAddress();
  return address ? getStateFromPath(address, linkTable) : undefined;
}

/** A course that is bought stands under the address of its shop page, which leads on to it. */
const addressed: typeof linkTable = {
  ...linkTable,
  screens: { ...linkTable.screens, ProductAccess: 'courses/:productId' },
};

/** What follows the "?" elsewhere may be a whole record, or a person's number. */
const LINK_WITH_QUERY = /^\/(login|orders|my-account\/buy\/credit)\?/;

/** The address of a page, by which it opens anew. One without a link of its own stands under "/". */
export function getAddress(state: Parameters<typeof getPathFromState>[0]): string {
  const path = getPathFromState(state, addressed);
  const [page = ''] = path.split('?');
  if (page === `/${WEBSITE_HOST}` || !getStateFromPath(path, linkTable)) return '/';
  return LINK_WITH_QUERY.test(path) ? path : page;
}
