import { toEnglishNumbers } from '#/core/digits';

/** As the server wants an identifier: without blanks around it, in ASCII digits. */
export const normalizeIdentifier = (text: string) => toEnglishNumbers(text.trim());

/** What a field for a mobile number takes of a text. Phones fill in, and people paste, "+98 912 …". */
export const toMobileInput = (text: string) =>
  toEnglishNumbers(text)
    .replace(/[\s()\p{Cf}-]/gu, '')
    .replace(/^(\+|00)98|^98(?=9\d{9})/, '0')
    .slice(0, 11);

/** The same for a field that takes other names, too: only a whole number is one. */
export const toMobileOrEmailInput = (text: string) => {
  const mobile = toMobileInput(text);
  return /^[^a-z@]{11,}$/i.test(text) && /^09\d{9}$/.test(mobile) ? mobile : text;
};

/** A mobile number as its owner writes it: "09…" or "9…". */
export const isValidIranPhone = (text: string) => /^0?9\d{9}$/.test(normalizeIdentifier(text));

/** The same, also with the country's prefix. */
export const isPhone = (text: string) => /^(\+98|0)?9\d{9}$/.test(normalizeIdentifier(text));

export const isValidEmail = (text: string) =>
  /^[A-Za-z\d._%+-]+@[A-Za-z\d.-]+\.[A-Za-z]{2,63}$/.test(text.trim());

export const checkEmailOrPhone = (text: string) => isValidIranPhone(text) || isValidEmail(text);

/** Whether what was typed so far can't become a mobile number any more. */
export const getPhoneStartError = (text: string) => /^(?!0$|09|9)./.test(normalizeIdentifier(text));

/** Whether a mobile number is being typed, rather than an e-mail address. */
export const isNumericOrPhoneAttempt = (text: string) => /^\+?\d+$/.test(normalizeIdentifier(text));

export const isInvalidEmailStart = (text: string) => /^[.@\-_/]/.test(text.trim());

/** Letters and digits of the Persian and Arabic keyboards. */
const PERSIAN_LETTERS = /[\u0600-\u06FF\uFB50-\uFDFF\uFE70-\uFEFF]/g;

export const removePersianLetters = (text: string) => text.replace(PERSIAN_LETTERS, '');
export const containsPersianLetters = (text: string) => removePersianLetters(text) !== text;

export const hasCorrectLetter = (text: string) => /[A-Z]/.test(text) && /[a-z]/.test(text);
export const hasNumber = (text: string) => /[0-9]/.test(text);
export const hasSymbol = (text: string) => /[-’/`~!#*$@_%+=.,^&(){}[\]|;:”<>?\\]/.test(text);

/** An amount in toman that the wallet may be charged with. */
export const checkAmountSharge = (amount: number) => amount >= 100_000 && amount <= 1_000_000;

/** Whether the text holds a postal code of ten digits as a word of its own. */
export const checkZipCode = (text: string) =>
  /\b(?!(\d)\1{3})[13-9]{4}[1346-9][013-9]{5}\b/.test(text);
