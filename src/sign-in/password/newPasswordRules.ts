/*
 * Pairs the text of each password rule with its test, in the order in which they are shown.
 */
import { hasCorrectLetter, hasNumber } from '#/core/validation/validators';
import type { PlainTextKey } from '#/texts/t';

interface PasswordRule {
  textKey: PlainTextKey;
  isKept(chosen: { password: string; repeatPass: string }): boolean;
}

/** What a new password has to keep. */
export const newPasswordRules: PasswordRule[] = [
  {
    textKey: 'login.validation.passwordLength8',
    // Eight characters are enough: "Secret12" just passes.
    isKept: ({ password }) => password.length >= 8,
  },
  {
    textKey: 'login.validation.letterAndNumber',
    isKept: ({ password }) => hasCorrectLetter(password) && hasNumber(password),
  },
  {
    textKey: 'login.validation.passwordsMatch',
    // Two empty fields are equal too, so without the first test this rule would look kept before
    // anything is typed.
    isKept: ({ password, repeatPass }) => password !== '' && password === repeatPass,
  },
];
