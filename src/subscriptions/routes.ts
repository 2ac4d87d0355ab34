import type { RouteTable } from '#/core/navigation/RouteTable';

export const subscriptionRoutes: RouteTable<
  'Subscription' | 'SubscriptionPrivacyPolicy' | 'SubscriptionCheckout'
> = {
  Subscription: {
    load: async () => (await import('./landing/SubscriptionScreen')).SubscriptionScreen,
  },
  SubscriptionPrivacyPolicy: {
    load: async () =>
      (await import('./terms/SubscriptionPrivacyPolicyScreen')).SubscriptionPrivacyPolicyScreen,
    header: { titleKey: 'subscription.privacyAndPolicyTitle', textAlign: 'right' },
  },
  SubscriptionCheckout: {
    load: async () =>
      (await import('./checkout/SubscriptionCheckoutScreen')).SubscriptionCheckoutScreen,
    needs: ['planId'],
    header: { titleKey: 'subscription.checkoutTitle', textAlign: 'right' },
  },
};
