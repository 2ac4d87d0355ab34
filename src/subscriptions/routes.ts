import type { Routes } from '#/core/navigation/RouteTable';

export const subscriptionRoutes = {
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
} satisfies Routes;
