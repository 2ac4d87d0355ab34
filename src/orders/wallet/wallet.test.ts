/*
 * Tests the functions behind the wallet's amounts: how a balance is shortened, and how typed text
 * becomes digits, an error and formatted text again.
 */
import {
  formatWalletDigits,
  getWalletAmountErrorType,
  readWalletDigits,
} from './charge/walletAmount';
import { formatWalletBalance } from './formatWalletBalance';

// 1,500,000 is no whole number of millions, so it is told as 1,500 thousands.
test.each([
  [0, '۰ تومان'],
  [999, '۹۹۹ تومان'],
  [250_000, '۲۵۰ هزار تومان'],
  [1_500_000, '۱,۵۰۰ هزار تومان'],
  [3_000_000, '۳ میلیون تومان'],
  [1_000_500, '۱,۰۰۰,۵۰۰ تومان'],
  [12_000_000_000, '۱۲۰۰۰ میلیون تومان'],
])('a balance of %d', (amount, expected) => {
  expect(formatWalletBalance(amount)).toBe(expected);
});

test.each([
  ['۲۵۰۰۰۰', 250_000, undefined],
  ['٥٠,000', 50_000, 'min'],
  ['100,000', 100_000, undefined],
  ['1000000', 1_000_000, undefined],
  ['1,200,000 تومان', 1_200_000, 'max'],
  ['0050', 50, 'min'],
  ['0', 0, undefined],
  ['abc', 0, undefined],
])('the typed amount %s', (text, amount, error) => {
  expect(Number(readWalletDigits(text))).toBe(amount);
  expect(getWalletAmountErrorType(amount)).toBe(error);
});

test('the first digit of an amount can be corrected', () => {
  // Five digits after six count as a deletion, so the zeros stay. With the 2 there are six after
  // five, read as 200000.
  const rest = readWalletDigits('۰۰,۰۰۰', '100000');
  expect(formatWalletDigits(rest)).toBe('۰۰,۰۰۰');
  expect(formatWalletDigits(readWalletDigits(`2${formatWalletDigits(rest)}`, rest))).toBe(
    '۲۰۰,۰۰۰',
  );
});
