/*
 * Maps the names of the subscription screens to their modules, each imported only when its `load`
 * is called.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const subscriptionRoutes = {
  Subscription: { load: () => import('./landing/SubscriptionScreen') },
  SubscriptionPrivacyPolicy: {
    load: () => import('./terms/SubscriptionPrivacyPolicyScreen'),
    header: { titleKey: 'subscription.privacyAndPolicyTitle', textAlign: 'right' },
  },
  SubscriptionCheckout: {
    // `planId` is declared as needed for this route alone.
    load: () => import('./checkout/SubscriptionCheckoutScreen'),
    needs: ['planId'],
    header: { titleKey: 'subscription.checkoutTitle', textAlign: 'right' },
  },
} satisfies Routes;
