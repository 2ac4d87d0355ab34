import type { WalletTransaction } from '../src/core/records/WalletTransaction';
import type { Account } from './accounts';
import { dateText } from './dateText';
import { profileOf } from './profiles';
import { remember } from './state';

const SOURCE = 'سایت و اپلیکیشن';

/** By account, the newest first. Together they make the balance. */
const transactions = remember(
  (): Record<number, WalletTransaction[]> => ({
    1: [
      {
        type: 'بازگشت وجه',
        amount: 50_000,
        created_at: dateText(-24 * 12),
        order_id: 48_345,
        source: 'پشتیبانی',
      },
      {
        type: 'برداشت از کیف پول',
        amount: 120_000,
        created_at: dateText(-24 * 60),
        order_id: 48_320,
        source: SOURCE,
      },
      {
        type: 'اعتبار هدیه',
        amount: 50_000,
        datetime: dateText(-24 * 95),
        source: 'جشنواره زمستان',
      },
      {
        type: 'برداشت از کیف پول',
        amount: 130_000,
        created_at: dateText(-24 * 250),
        order_id: 47_930,
        source: SOURCE,
      },
      {
        type: 'افزایش اعتبار',
        amount: 500_000,
        created_at: dateText(-24 * 251),
        payment_method: 'درگاه بانکی',
        tracking_code: '140212078841',
        order_id: 47_921,
        source: SOURCE,
      },
    ],
  }),
);

export const transactionsOf = ({ id }: Account) => transactions.value[id] ?? [];

/** Adds credit to an account's wallet, or takes some when the amount is below 0. */
export function bookCredit(account: Account, amount: number, details: WalletTransaction) {
  const profile = profileOf(account);
  profile.balance = Number(profile.balance) + amount;
  transactions.value[account.id] = [
    { ...details, amount: Math.abs(amount), created_at: dateText(0), source: SOURCE },
    ...transactionsOf(account),
  ];
}
