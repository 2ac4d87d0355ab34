/*
 * Makes the comment a required field of its form.
 */
import { required } from '#/core/forms/required';
import type { FormRules } from '#/core/forms/useForm';

export const commentValidationSchema: FormRules<{ comment: string }> = {
  comment: required,
};
