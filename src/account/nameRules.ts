/*
 * Rules for the four names of a person: each takes a text and gives the key of an error message,
 * or undefined when the text will do.
 */
import type { FormRules } from '#/core/forms/useForm';
import type { PlainTextKey } from '#/texts/t';

export interface PersonNames {
  first_name: string;
  last_name: string;
  first_name_en: string;
  last_name_en: string;
}

const MIN_LENGTH = 3;

const name = (tooShort: PlainTextKey) => (text: string) =>
  text.length < MIN_LENGTH ? tooShort : undefined;

const englishName = (notEnglish: PlainTextKey, tooShort: PlainTextKey) => (text: string) => {
  // An empty English name passes, while an empty first or last name is too short.
  if (!text) return;
  // Letters are checked before length: "A1" is told to be English, "Al" to be longer.
  if (!/^[a-z ]+$/i.test(text)) return notEnglish;
  return text.length < MIN_LENGTH ? tooShort : undefined;
};

/** What certificates and the profile want of a person's names; English ones may be missing. */
export const nameRules = {
  first_name: name('errors.nameMinLength'),
  last_name: name('errors.familyMinLength'),
  first_name_en: englishName('errors.nameEnOnlyEnglish', 'errors.nameEnMinLength'),
  last_name_en: englishName('errors.familyEnOnlyEnglish', 'errors.familyEnMinLength'),
} satisfies FormRules<PersonNames>;
