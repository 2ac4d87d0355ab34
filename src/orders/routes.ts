import type { Routes } from '#/core/navigation/RouteTable';

export const orderRoutes = {
  PaymentStatus: { load: () => import('./payment-result/PaymentStatusScreen') },
  OrdersHistory: { load: () => import('./history/OrdersHistoryScreen'), isPersonal: true },
  OrderDetails: {
    load: () => import('./details/OrderDetailsScreen'),
    isPersonal: true,
    needs: ['orderId'],
  },
  Wallet: { load: () => import('./wallet/WalletScreen'), isPersonal: true },
  WalletCharge: { load: () => import('./wallet/charge/WalletChargeScreen'), isPersonal: true },
  WalletChargeStatus: { load: () => import('./wallet/charge/WalletChargeStatusScreen') },
} satisfies Routes;
