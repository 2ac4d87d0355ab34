/*
 * Holds two layers of checks for a change of password: a schema that marks the three fields as
 * required, and lists of rules that judge the new password and carry the key of the text to show.
 * Both lists share the tests for length and repetition and differ in the characters they ask for.
 */
import { required } from '#/core/forms/required';
import type { FormRules } from '#/core/forms/useForm';
import { hasCorrectLetter, hasNumber, hasSymbol } from '#/core/validation/validators';
import type { PlainTextKey } from '#/texts/t';

export interface PasswordChange {
  old_password: string;
  password: string;
  password_confirmation: string;
}

export interface PasswordRule {
  textKey: PlainTextKey;
  /**
   * Takes the whole change and not just the password, because the repetition rule compares two
   * fields.
   */
  isKept(change: PasswordChange): boolean;
}

export const changePasswordSchema: FormRules<PasswordChange> = {
  old_password: required,
  password: required,
  password_confirmation: required,
};

/**
 * Eight itself is enough: 'abcdefg' fails with 7 and 'abcdefgh' passes.
 */
const isLong = ({ password }: PasswordChange) => password.length >= 8;
/**
 * Two untouched fields are equal as well; without the test for an empty password, a blank form
 * would show this rule as kept.
 */
const isRepeated = ({ password, password_confirmation }: PasswordChange) =>
  password !== '' && password === password_confirmation;

/** What the sheet asks of a new password. */
export const sheetRules: readonly PasswordRule[] = [
  { textKey: 'profile.passwordRuleMinLength', isKept: isLong },
  {
    textKey: 'profile.passwordRuleLetterNumber',
    // One Latin letter of either case is enough, as the `i` flag ignores case.
    isKept: ({ password }) => /[a-z]/i.test(password) && hasNumber(password),
  },
  { textKey: 'profile.passwordRuleMatch', isKept: isRepeated },
];

/** What the older page asks, which is more. */
export const pageRules: readonly PasswordRule[] = [
  { textKey: 'login.validation.passwordLength', isKept: isLong },
  {
    textKey: 'login.validation.englishWordPass',
    isKept: ({ password }) => hasCorrectLetter(password),
  },
  { textKey: 'login.validation.hasNumber', isKept: ({ password }) => hasNumber(password) },
  { textKey: 'login.validation.haveSymbol', isKept: ({ password }) => hasSymbol(password) },
  { textKey: 'login.validation.beSamePass', isKept: isRepeated },
];
