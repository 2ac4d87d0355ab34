import type { RouteTable } from '#/core/navigation/RouteTable';

export const orderRoutes: RouteTable<
  | 'PaymentStatus'
  | 'OrdersHistory'
  | 'OrderDetails'
  | 'Wallet'
  | 'WalletCharge'
  | 'WalletChargeStatus'
> = {
  PaymentStatus: {
    load: async () => (await import('./payment-result/PaymentStatusScreen')).PaymentStatusScreen,
  },
  OrdersHistory: {
    load: async () => (await import('./history/OrdersHistoryScreen')).OrdersHistoryScreen,
  },
  OrderDetails: {
    load: async () => (await import('./details/OrderDetailsScreen')).OrderDetailsScreen,
  },
  Wallet: {
    load: async () => (await import('./wallet/WalletScreen')).WalletScreen,
  },
  WalletCharge: {
    load: async () => (await import('./wallet/charge/WalletChargeScreen')).WalletChargeScreen,
  },
  WalletChargeStatus: {
    load: async () =>
      (await import('./wallet/charge/WalletChargeStatusScreen')).WalletChargeStatusScreen,
  },
};
