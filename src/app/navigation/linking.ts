import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import type { RootParams } from '#/core/navigation/routeParams';
import { WEBSITE_HOST } from '#/core/websiteHost';

type Config = NonNullable<LinkingOptions<RootParams>['config']>;

const config: Config = {
  // A screen that a link opens at start has Home beneath it, so that back doesn't leave the app.
  initialRouteName: 'MainStack',
  screens: {
    AuthStack: { screens: { Login: 'login' } },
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

const LINKED_ROUTES = new Set(Object.keys(config.screens));

export const linking: LinkingOptions<RootParams> = {
  prefixes: ['sorvenda://'],
  config,
  getStateFromPath,
  // Only the browser asks for this. A page without a link of its own stands under "/",
  // since its parameters may be whole records.
  getPathFromState: (state, options) => {
    const route = state.routes[state.index ?? state.routes.length - 1];
    return route && LINKED_ROUTES.has(route.name) && route.name !== 'MainStack'
      ? getPathFromState(state, options)
      : '/';
  },
};
