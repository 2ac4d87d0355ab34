import { getPathFromState, type LinkingOptions } from '@react-navigation/native';
import { WEBSITE_HOST } from '#/core/websiteHost';
import type { RootParams } from './routeParams';
import type { Destination } from './useAppNavigation';

type LinkTable = NonNullable<LinkingOptions<RootParams>['config']>;

/** The pages that links lead to. */
export const linkTable: LinkTable = {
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
    PaymentStatus: {
      path: 'orders',
      // Only the checkout names the plan: anybody's words would stand in the app's own.
      parse: { order_id: Number, id: Number, planTitle: () => undefined },
    },
    WalletChargeStatus: { path: 'my-account/buy/credit', parse: { order_id: Number } },
    ProductInfo: 'courses/:productId',
    HowToLearn: 'how-to-learn/:slug',
    Program: 'program/:slug',
    Explore: 'explore',
    Promotion: 'promotion/:slug',
  },
};

const paths: Partial<Record<string, unknown>> = linkTable.screens;

/** Of a page that a link leads to, and whose subject is all in its path: what a search looks for isn't. */
export function findAddress([name, params]: Destination): string | undefined {
  if (typeof paths[name] !== 'string') return undefined;
  const address = getPathFromState({ routes: [{ name, params }] }, linkTable);
  return address.includes('?') ? undefined : address;
}
