import {
  CommonActions,
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native';
import { navigationRef } from '#/core/navigation/navigationRef';
import type { RootParams } from '#/core/navigation/routeParams';
import { WEBSITE_HOST } from '#/core/websiteHost';
import { subscribeToLinks, takeLink } from '#/platform/links';
import { readPageAddress } from '#/platform/pageHistory';

type Config = NonNullable<LinkingOptions<RootParams>['config']>;

const config: Config = {
  // A screen that a link opens at start has Home beneath it, so that back doesn't leave the app.
  initialRouteName: 'MainStack',
  screens: {
    AuthStack: { screens: { Login: { path: 'login', parse: { subscriptionPlanId: Number } } } },
    MainStack: {
      screens: {
        MyCourses: 'my-account',
        Home: WEBSITE_HOST,
      },
    },
    PaymentStatus: { path: 'orders', parse: { order_id: Number, id: Number } },
    WalletChargeStatus: { path: 'my-account/buy/credit', parse: { order_id: Number } },
    ProductInfo: 'courses/:productId',
    HowToLearn: 'how-to-learn/:slug',
    Program: 'program/:slug',
    Explore: 'explore',
    Promotion: 'promotion/:slug',
  },
};

export const linking: LinkingOptions<RootParams> = {
  // A browser's page has `pageHistory` for it.
  enabled: readPageAddress() === undefined,
  prefixes: ['sorvenda://'],
  config,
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
  return address ? getStateFromPath(address, config) : undefined;
}

/**
 * The address of a page. One without a link of its own stands under "/", and a search without what it
 * looks for: their parameters may be whole records, or a person's number.
 */
export function getAddress(state: Parameters<typeof getPathFromState>[0]): string {
  const name = state.routes[state.index ?? state.routes.length - 1]?.name;
  const path = getPathFromState(state, config);
  if (name === 'MainStack' || !getStateFromPath(path, config)) return '/';
  return name === 'Explore' ? '/explore' : path;
}
