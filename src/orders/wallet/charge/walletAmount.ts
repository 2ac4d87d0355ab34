import { toEnglishNumbers, toPersianNumbers } from '#/core/digits';
import { formatPrice } from '#/core/product/price';

const WALLET_MIN_CHARGE = 100_000;
const WALLET_MAX_CHARGE = 1_000_000;

export const WALLET_DEFAULT_CHARGE = 100_000;

/** The amounts on offer, in toman, with their words. */
const PRESET_WORDS: Record<number, string> = {
  100000: 'صد هزار تومان',
  200000: 'دویست هزار تومان',
  500000: 'پانصد هزار تومان',
  1000000: 'یک میلیون تومان',
};

export const WALLET_CHARGE_PRESETS = Object.keys(PRESET_WORDS).map(Number);

export const getWalletAmountInWords = (amount: number) => PRESET_WORDS[amount] ?? '';

/** Why an amount can't be paid; nothing for none at all, which is no mistake yet. */
export function getWalletAmountErrorType(amount: number): 'min' | 'max' | undefined {
  if (!amount) return undefined;
  if (amount > WALLET_MAX_CHARGE) return 'max';
  return amount < WALLET_MIN_CHARGE ? 'min' : undefined;
}

/** "۱۰۰,۰۰۰" */
export const formatWalletAmount = (amount: number) => toPersianNumbers(formatPrice(amount));

/**
 * The digits of an amount that is being typed, in whichever form and with whatever between them. Zeros in
 * front fall away, except where the first digit was just removed: another one may take its place.
 */
export function readWalletDigits(text: string, former = ''): string {
  const digits = toEnglishNumbers(text).replace(/\D/g, '');
  return digits.length < former.length ? digits : withoutLeadingZeros(digits);
}

export const withoutLeadingZeros = (digits: string) => digits.replace(/^0+(?=\d)/, '');

/** "۰۰,۰۰۰", too */
export const formatWalletDigits = (digits: string) =>
  toPersianNumbers(digits.replace(/\B(?=(\d{3})+$)/g, ','));
