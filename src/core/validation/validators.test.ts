/*
 * Checks the validators and input filters with tables of texts, and the two error functions built
 * on them. Many rows sit right at a boundary of a pattern, so a changed expression shows up as one
 * failing row.
 */
import { getPhoneOrEmailInstantError, getPhoneOrEmailValidationError } from './phoneOrEmailErrors';
import {
  checkAmountSharge,
  checkZipCode,
  getPhoneStartError,
  hasSymbol,
  isPhone,
  isValidEmail,
  isValidIranPhone,
  toMobileInput,
  toMobileOrEmailInput,
} from './validators';

// The first result is for `isValidIranPhone`, the second for `isPhone`. They differ only for
// "+98"; a bare "98" passes neither, as it makes twelve digits.
test.each([
  ['09121234567', true, true],
  [' 9121234567 ', true, true],
  ['۰۹۱۲۱۲۳۴۵۶۷', true, true],
  ['٠٩١٢١٢٣٤٥٦٧', true, true],
  ['+989121234567', false, true],
  ['989121234567', false, false],
  ['0912123456', false, false],
  ['091212345678', false, false],
  ['', false, false],
])('the mobile number "%s"', (text, isOwn, isInternational) => {
  expect([isValidIranPhone(text), isPhone(text)]).toEqual([isOwn, isInternational]);
});

// "+98" and "0098" become "0" at once, a bare "98" only if a 9 and nine more digits follow. So
// "98912" stays as typed, while "98912 123 4567" becomes "09121234567". The invisible direction
// marks are stripped, too.
test.each([
  ['0912 123 4567', '09121234567'],
  ['\u202A+98 (912) 123-4567\u202C', '09121234567'],
  ['۰۰۹۸۹۱۲۱۲۳۴۵۶۷', '09121234567'],
  ['98912 123 4567', '09121234567'],
  ['98912', '98912'],
  ['sara@', 'sara@'],
])('a mobile number that is filled in as "%s"', (text, expected) => {
  expect(toMobileInput(text)).toBe(expected);
});

// A text is rewritten only if it has at least eleven characters, no Latin letter or "@", and
// yields a whole number. "0912123456" has ten and stays.
test.each([
  ['+98 912 123 4567', '09121234567'],
  ['۰۹۱۲۱۲۳۴۵۶۷', '09121234567'],
  ['0912123456', '0912123456'],
  ['09121234567@', '09121234567@'],
  ['sara@example.com', 'sara@example.com'],
])('what is filled in as "%s" where an e-mail address may stand, too', (text, expected) => {
  expect(toMobileOrEmailInput(text)).toBe(expected);
});

// A lone "0" may still become "09", but "01" can't. The empty text has no first character to
// object to.
test.each([
  ['', false],
  ['0', false],
  ['9', false],
  ['۹', false],
  ['0912', false],
  ['8', true],
  ['01', true],
  ['+98', true],
])('what starts with "%s" can no longer become a mobile number: %s', (text, expected) => {
  expect(getPhoneStartError(text)).toBe(expected);
});

// Blanks around the address are trimmed, those inside it are not, and the domain needs a dot with
// two letters or more after it.
test.each([
  ['sara@example.com ', true],
  ['sara.a+1@mail.example.ir', true],
  ['sara@example', false],
  ['sara@exa mple.com', false],
  ['سارا@example.com', false],
])('the e-mail address "%s"', (text, expected) => {
  expect(isValidEmail(text)).toBe(expected);
});

// The second column is the error for the finished text, the third the one during typing. "0912" is
// merely too short, which is told only at the end. Persian digits pass at the end, yet typing them
// asks for the other keyboard.
test.each([
  ['  ', 'emailOrPhoneRequired', undefined],
  ['sara', 'email', undefined],
  ['_sara', 'email', 'email'],
  ['sara@example.com', undefined, undefined],
  ['0912', 'phoneLengthError', undefined],
  ['+98912', 'phoneStartError', 'phoneStartError'],
  ['09121234567', undefined, undefined],
  ['۰۹۱۲۱۲۳۴۵۶۷', undefined, 'switchKeyboardToEnglish'],
])('"%s" for a mobile number or an e-mail address', (text, whenLeft, whileTyping) => {
  const keyOf = (name: string | undefined) => name && `login.validation.${name}`;
  expect(getPhoneOrEmailValidationError(text)).toBe(keyOf(whenLeft));
  expect(getPhoneOrEmailInstantError(text)).toBe(keyOf(whileTyping));
});

// The curly apostrophe counts as a symbol, the straight quotes don't.
test.each([
  ['a-b', true],
  ['a’b', true],
  ['a\\b', true],
  ["a'b", false],
  ['a"b', false],
])('a symbol in %s: %s', (text, expected) => {
  expect(hasSymbol(text)).toBe(expected);
});

// The refused codes have, in turn, four equal digits at the start, a 2 among the first four, a 5
// in fifth place, and an eleventh digit, which leaves no word of ten.
test.each([
  ['1345678901', true],
  ['کد پستی 1345678901 است', true],
  ['1111678901', false],
  ['1245678901', false],
  ['1345578901', false],
  ['13456789011', false],
])('the postal code in "%s": %s', (text, expected) => {
  expect(checkZipCode(text)).toBe(expected);
});

// Both limits are themselves allowed.
test.each([
  [99_999, false],
  [100_000, true],
  [1_000_000, true],
  [1_000_001, false],
])('charging the wallet with %i toman: %s', (amount, expected) => {
  expect(checkAmountSharge(amount)).toBe(expected);
});
