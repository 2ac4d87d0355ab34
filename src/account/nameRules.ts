import type { PlainTextKey } from '#/texts/t';

const MIN_LENGTH = 3;

/** What is wrong with a name, as certificates and the profile want it. */
export const name = (tooShort: PlainTextKey) => (text: string) =>
  text.length < MIN_LENGTH ? tooShort : undefined;

/** The same of a name in Latin letters, once there is one. */
export const englishName = (notEnglish: PlainTextKey, tooShort: PlainTextKey) => (text: string) => {
  if (!text) return;
  if (!/^[a-z ]+$/i.test(text)) return notEnglish;
  return text.length < MIN_LENGTH ? tooShort : undefined;
};
