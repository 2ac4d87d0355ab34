import { toEnglishDigits } from '../digits';

const ARABIC_INDIC_ZERO = 0x0660;

/** Reads what a Persian or an Arabic keyboard types. */
export const toLatinDigits = (text: string) =>
  toEnglishDigits(text).replace(/[٠-٩]/g, (digit) =>
    String(digit.charCodeAt(0) - ARABIC_INDIC_ZERO),
  );
