import type { FormRules } from '#/core/forms/useForm';
import { isValidIranPhone } from '#/core/validation/validators';

/** The rule of a form that asks for a mobile number. */
export const loginValidationSchema: FormRules<{ phone: string }> = {
  phone(phone) {
    if (!phone) return 'common.required';
    return isValidIranPhone(phone) ? undefined : 'login.validation.phoneLengthError';
  },
};
