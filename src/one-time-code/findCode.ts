import { toEnglishNumbers } from '#/core/digits';

/** The one-time code in a message: its first number of at least four digits. */
export const findCode = (message: string) => toEnglishNumbers(message).match(/\d{4,}/)?.[0];
