import type { FormRules } from '#/core/forms/useForm';

/** The rule of a form that asks for a one-time code of so many digits. */
export const otpValidationSchema = (cells: number): FormRules<{ code: string }> => ({
  code(code) {
    if (!code) return 'common.required';
    return code.length === cells ? undefined : 'login.validation.otpCode';
  },
});
