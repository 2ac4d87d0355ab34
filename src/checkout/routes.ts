import type { RouteTable } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const checkoutRoutes: RouteTable<'Payment'> = {
  Payment: {
    load: async () => forSignedIn((await import('./payment/PaymentScreen')).PaymentScreen),
    header: { titleKey: 'cart.paymentDetails' },
  },
};
