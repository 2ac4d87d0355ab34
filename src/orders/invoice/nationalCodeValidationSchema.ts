/*
 * Judges a national code by its presence and length alone, and answers with a text key, or
 * undefined where it passes.
 */
import type { FormRules } from '#/core/forms/useForm';

export const CODE_LENGTH = 10;

export const nationalCodeValidationSchema: FormRules<{ code: string }> = {
  code(code) {
    if (!code) return 'common.required';
    return code.length === CODE_LENGTH ? undefined : 'errors.nationalCodeLengthError';
  },
};
