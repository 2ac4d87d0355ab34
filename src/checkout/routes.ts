/*
 * Maps the Payment route to its screen, imported when load is called.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const checkoutRoutes = {
  Payment: {
    load: () => import('./payment/PaymentScreen'),
    isPersonal: true,
    header: { titleKey: 'cart.paymentDetails' },
  },
} satisfies Routes;
