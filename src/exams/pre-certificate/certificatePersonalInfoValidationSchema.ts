/*
 * Makes both English names compulsory on top of the shared name rules, whose own check runs only
 * after the required one finds nothing.
 */
import { nameRules, type PersonNames } from '#/account/nameRules';
import { required } from '#/core/forms/required';
import type { FormRules } from '#/core/forms/useForm';

/** A certificate comes in English, too. */
export const certificatePersonalInfoValidationSchema: FormRules<PersonNames> = {
  ...nameRules,
  first_name_en: (text) => required(text) ?? nameRules.first_name_en(text),
  last_name_en: (text) => required(text) ?? nameRules.last_name_en(text),
};
