import type { PlainTextKey } from '#/texts/t';
import {
  containsPersianLetters,
  getPhoneStartError,
  isInvalidEmailStart,
  isNumericOrPhoneAttempt,
  isValidEmail,
  isValidIranPhone,
} from './validators';

/** What is wrong with a finished text that should be a mobile number or an e-mail address. */
export function getPhoneOrEmailValidationError(text: string): PlainTextKey | undefined {
  if (!text.trim()) return 'login.validation.emailOrPhoneRequired';
  if (!isNumericOrPhoneAttempt(text)) {
    return isValidEmail(text) ? undefined : 'login.validation.email';
  }
  if (isValidIranPhone(text)) return undefined;
  return getPhoneStartError(text)
    ? 'login.validation.phoneStartError'
    : 'login.validation.phoneLengthError';
}

/** What can be said already while it is being typed. */
export function getPhoneOrEmailInstantError(text: string): PlainTextKey | undefined {
  if (containsPersianLetters(text.trim())) return 'login.validation.switchKeyboardToEnglish';
  if (isNumericOrPhoneAttempt(text)) {
    return getPhoneStartError(text) ? 'login.validation.phoneStartError' : undefined;
  }
  return isInvalidEmailStart(text) ? 'login.validation.email' : undefined;
}
