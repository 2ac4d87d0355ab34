import type { RouteTable } from '#/core/navigation/RouteTable';

export const checkoutRoutes: RouteTable<'Payment'> = {
  Payment: {
    load: async () => (await import('./payment/PaymentScreen')).PaymentScreen,
    header: { titleKey: 'cart.paymentDetails' },
  },
};
