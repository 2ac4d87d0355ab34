import { englishName, name } from '#/account/nameRules';
import type { FormRules } from '#/core/forms/useForm';

/** The names on a certificate. */
export interface CertificateNames {
  first_name: string;
  last_name: string;
  first_name_en: string;
  last_name_en: string;
}

const required =
  (rule: ReturnType<typeof englishName>): ReturnType<typeof englishName> =>
  (text) =>
    text ? rule(text) : 'common.required';

export const certificatePersonalInfoValidationSchema: FormRules<CertificateNames> = {
  first_name: name('errors.nameMinLength'),
  last_name: name('errors.familyMinLength'),
  first_name_en: required(englishName('errors.nameEnOnlyEnglish', 'errors.nameEnMinLength')),
  last_name_en: required(englishName('errors.familyEnOnlyEnglish', 'errors.familyEnMinLength')),
};
