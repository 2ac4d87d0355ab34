import type { FormRules } from '#/core/forms/useForm';

export const commentValidationSchema: FormRules<{ comment: string }> = {
  comment: (comment) => (comment ? undefined : 'common.required'),
};
