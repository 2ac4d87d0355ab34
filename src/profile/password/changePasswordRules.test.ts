/*
 * Checks which rules a password keeps, naming them by the last part of their text keys so that a
 * failed test shows the rules themselves.
 */
import { pageRules, sheetRules } from './changePasswordRules';

/**
 * The repetition defaults to the password, so `undefined` in a row below means that it was typed
 * the same way twice.
 */
const keptRules = (rules: typeof sheetRules, password: string, password_confirmation = password) =>
  rules
    .filter(({ isKept }) => isKept({ old_password: '', password, password_confirmation }))
    .map(({ textKey }) => textKey.split('.').at(-1));

const LENGTH = 'passwordRuleMinLength';
const MIX = 'passwordRuleLetterNumber';
const MATCH = 'passwordRuleMatch';

// 'abcdefg۱' has eight characters, but its Persian digit doesn't count as a number, so MIX is
// missing. 'ABCDEF1' mixes both kinds with only seven.
test.each([
  ['', undefined, []],
  ['abcdefgh', undefined, [LENGTH, MATCH]],
  ['abcdefg۱', undefined, [LENGTH, MATCH]],
  ['ABCDEF1', undefined, [MIX, MATCH]],
  ['abcdefg1', 'abcdefg', [LENGTH, MIX]],
])('the sheet on "%s", repeated as %s', (password, repeated, expected) => {
  expect(keptRules(sheetRules, password, repeated)).toEqual(expected);
});

// 'Abcdefg@' lacks nothing but a digit; with the 1 added, the whole list is kept.
test('the older page also asks for both cases, a digit and a symbol', () => {
  expect(keptRules(pageRules, 'Abcdefg@')).toEqual([
    'passwordLength',
    'englishWordPass',
    'haveSymbol',
    'beSamePass',
  ]);
  expect(keptRules(pageRules, 'Abcdefg@1')).toHaveLength(pageRules.length);
});
