import { toPersianDigits } from 'design-system';
import { toLatinDigits } from 'design-system/foundation';

export const toPersianNumbers = (text: string): string => toPersianDigits(text);

/** Reads what a Persian or an Arabic keyboard types. */
export const toEnglishNumbers = (text: string): string => toLatinDigits(text);
