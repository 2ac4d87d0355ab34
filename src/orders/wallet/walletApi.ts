import { http } from '#/core/http/http';
import type { WalletTransaction } from '#/core/records/WalletTransaction';

export const walletApi = {
  getCreditTransactions: () =>
    http.get<{ data: WalletTransaction[] }>({ url: 'v1/user/profile/credit/transaction' }),
  /** Brings the address of the bank's page, where the credit is paid. */
  buyCredit: (data: { credit: number }) =>
    http.post<{ url: string }>({ url: 'v1/order/credit', data }),
};
