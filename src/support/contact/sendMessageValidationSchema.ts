/*
 * Holds the blank letter of the contact form and the rule for each of its five fields, where
 * undefined means that the value passes.
 */
import { required } from '#/core/forms/required';
import type { FormRules } from '#/core/forms/useForm';
import { checkEmailOrPhone, isPhone } from '#/core/validation/validators';

export const EMPTY_LETTER = { name: '', email: '', mobile: '', subject: '', text: '' };

export const sendMessageValidationSchema: FormRules<typeof EMPTY_LETTER> = {
  name: required,
  // Whoever has no address of mail may leave a second number.
  email: (email) =>
    required(email) ?? (checkEmailOrPhone(email) ? undefined : 'login.validation.email'),
  // The format is looked at only once required has no complaint, so an empty field reports just
  // that.
  mobile: (mobile) => required(mobile) ?? (isPhone(mobile) ? undefined : 'login.validation.phone'),
  subject: required,
  text: required,
};
