import type { FormRules } from '#/core/forms/useForm';

const isWrongLength = (text: string) =>
  text.length < 10 ||
  (text.length === 10 && text.startsWith('09')) ||
  (text.length === 11 && text.startsWith('9'));

/** The rule of the sheet that asks for the order's mobile number, as it was typed. */
export const NameAndFamilyValidationSchema = (
  isMobileRequired: boolean,
): FormRules<{ mobile: string }> => ({
  mobile(mobile) {
    if (!isMobileRequired) return;
    if (!mobile) return 'common.required';
    return isWrongLength(mobile) ? 'login.validation.phoneLengthError' : undefined;
  },
});
