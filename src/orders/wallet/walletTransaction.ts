import type { WalletTransaction } from '#/core/records/WalletTransaction';
import { formatPersianDateTime } from '#/core/time/persianDate';

export const getWalletTransactionDate = ({ created_at, datetime }: WalletTransaction) =>
  formatPersianDateTime(created_at || datetime);

/** The server tells the kinds apart only by their names. */
export const isWithdrawal = ({ type = '' }: WalletTransaction) => type.includes('برداشت');
