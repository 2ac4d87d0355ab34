import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const orderRoutes = {
  PaymentStatus: {
    load: async () => (await import('./payment-result/PaymentStatusScreen')).PaymentStatusScreen,
  },
  OrdersHistory: {
    load: async () =>
      forSignedIn((await import('./history/OrdersHistoryScreen')).OrdersHistoryScreen),
  },
  OrderDetails: {
    load: async () =>
      forSignedIn((await import('./details/OrderDetailsScreen')).OrderDetailsScreen),
    needs: ['orderId'],
  },
  Wallet: {
    load: async () => forSignedIn((await import('./wallet/WalletScreen')).WalletScreen),
  },
  WalletCharge: {
    load: async () =>
      forSignedIn((await import('./wallet/charge/WalletChargeScreen')).WalletChargeScreen),
  },
  WalletChargeStatus: {
    load: async () =>
      (await import('./wallet/charge/WalletChargeStatusScreen')).WalletChargeStatusScreen,
  },
} satisfies Routes;
