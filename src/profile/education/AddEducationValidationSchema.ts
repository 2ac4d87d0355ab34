import { required } from '#/core/forms/required';
import type { FormRules } from '#/core/forms/useForm';

export interface EducationForm {
  name: string;
  /** The id of the field of study. */
  field: string;
  degree: string;
  start_date: string;
  end_date: string;
  /** What the box says; what is stored follows the end date. */
  continue: boolean;
}

export const AddEducationValidationSchema: FormRules<EducationForm> = {
  name: required,
  degree: required,
  start_date: required,
};
