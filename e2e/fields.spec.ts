/*
 * Types into the middle of fields on the gallery page and checks what they hold.
 */
import { expect, test } from './fixtures';

test('what is corrected in the middle of a field lands there, though the field rewrites it', async ({
  page,
  galleryUrl,
}) => {
  await page.goto(`${galleryUrl}/?section=AppForm`);
  // Rows build on earlier ones: ۷ at place 4 of 09129812345, its space dropped, gives 09127981234
  // after the cut to eleven digits.
  for (const [label, place, typed, expected] of [
    ['موبایل', 4, '۹۸', '09129812345'],
    ['موبایل', 4, ' ۷', '09127981234'],
    ['کد هدیه', 3, '۱۵', 'OFF1520'],
    ['کد معرف', 3, '۷۸', 'OFF781520'],
  ] as const) {
    const field = page.getByLabel(label, { exact: true });
    await field.focus();
    await field.evaluate((input: HTMLInputElement, at) => input.setSelectionRange(at, at), place);
    await page.keyboard.type(typed);
    await expect(field).toHaveValue(expected);
  }
});
