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

/**
 * The address of a page. One without a link of its own stands under "/", and a search without what it
 * looks for: their parameters may be whole records, or a person's number.
 */
export function getAddress(state: Parameters<typeof getPathFromState>[0]): string {
  const name = state.routes[state.index ?? state.routes.length - 1]?.name;
  const path = getPathFromState(state, linkTable);
  if (name === 'MainStack' || !getStateFromPath(path, linkTable)) return '/';
  return name === 'Explore' ? '/explore' : path;
}
