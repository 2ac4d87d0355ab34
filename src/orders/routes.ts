import type { RouteTable } from '#/core/navigation/RouteTable';

export const orderRoutes: RouteTable<'PaymentStatus'> = {
  PaymentStatus: {
    load: async () => (await import('./payment-result/PaymentStatusScreen')).PaymentStatusScreen,
  },
};
