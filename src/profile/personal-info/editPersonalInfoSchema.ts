/*
 * Extends the names with gender and national code and takes over the name rules unchanged, adding
 * none for the two new fields.
 */
import { nameRules, type PersonNames } from '#/account/nameRules';
import type { FormRules } from '#/core/forms/useForm';

export interface PersonalInfo extends PersonNames {
  gender: string;
  national_code: string;
}

export const editPersonalInfoSchema: FormRules<PersonalInfo> = nameRules;
