/*
 * Gives the demo accounts their wallet history and books new movements into it. Sample rows are
 * looked up by account id, and an id without samples starts with an empty list. A booking changes
 * the balance in the profile and puts a row at the front of the list.
 */
import type { WalletTransaction } from '../src/core/records/WalletTransaction';
import type { Account } from './accounts';
import { dateText } from './dateText';
import { profileOf } from './profiles';
import { rememberEach } from './state';

const SOURCE = 'سایت و اپلیکیشن';

/**
 * `details` is spread last, so a row can replace a default: the refund of order 48345 brings its
 * own `source`.
 */
const booked = (
  daysAgo: number,
  amount: number,
  details: WalletTransaction,
): WalletTransaction => ({
  amount,
  created_at: dateText(-24 * daysAgo),
  source: SOURCE,
  ...details,
});

const createSamples = (): Record<number, WalletTransaction[]> => ({
  1: [
    booked(12, 50_000, { type: 'بازگشت وجه', order_id: 48_345, source: 'پشتیبانی' }),
    booked(60, 120_000, { type: 'برداشت از کیف پول', order_id: 48_320 }),
    {
      type: 'اعتبار هدیه',
      amount: 50_000,
      datetime: dateText(-24 * 95),
      source: 'جشنواره زمستان',
    },
    booked(250, 130_000, { type: 'برداشت از کیف پول', order_id: 47_930 }),
    booked(251, 500_000, {
      type: 'افزایش اعتبار',
      payment_method: 'درگاه بانکی',
      tracking_code: '140212078841',
      order_id: 47_921,
    }),
  ],
});

/** The newest first. Together they make the balance. */
export const transactionsOf = rememberEach(({ id }: Account) => createSamples()[id] ?? []);

/** Adds credit to an account's wallet, or takes some when the amount is below 0. */
export function bookCredit(account: Account, amount: number, details: WalletTransaction) {
  const profile = profileOf(account);
  // `Number` makes this an addition even if the balance is held as text: '100' + 50 would give
  // '10050'.
  profile.balance = Number(profile.balance) + amount;
  // The row carries no sign: -20000 lowers the balance by 20000 but is listed as 20000, so
  // `details` must tell the direction.
  transactionsOf(account).unshift(booked(0, Math.abs(amount), details));
}
