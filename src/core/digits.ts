import { toEnglishDigits, toPersianDigits } from 'design-system';

const ARABIC_INDIC_ZERO = 0x0660;

export const toPersianNumbers = (text: string): string => toPersianDigits(text);

/** Reads what a Persian or an Arabic keyboard types. */
export const toEnglishNumbers = (text = '') =>
  toEnglishDigits(text).replace(/[٠-٩]/g, (digit) =>
    String(digit.charCodeAt(0) - ARABIC_INDIC_ZERO),
  );
