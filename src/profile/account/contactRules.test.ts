import { canBeConfirmed } from './contactRules';

test.each([
  ['Sara@Example.com ', true],
  ['نشانی من sara@example.com', true],
  ['sara@example.com است', false],
  ['sara@example', false],
])('the e-mail address "%s" can be confirmed: %s', (text, expected) => {
  expect(canBeConfirmed.email(text)).toBe(expected);
});
