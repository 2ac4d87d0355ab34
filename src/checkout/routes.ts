import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const checkoutRoutes = {
  Payment: {
    load: async () => forSignedIn((await import('./payment/PaymentScreen')).PaymentScreen),
    header: { titleKey: 'cart.paymentDetails' },
  },
} satisfies Routes;
