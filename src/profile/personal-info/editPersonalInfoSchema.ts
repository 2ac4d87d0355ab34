import { englishName, name } from '#/account/nameRules';
import type { FormRules } from '#/core/forms/useForm';

export interface PersonalInfo {
  first_name: string;
  last_name: string;
  first_name_en: string;
  last_name_en: string;
  gender: string;
  national_code: string;
}

export const editPersonalInfoSchema: FormRules<PersonalInfo> = {
  first_name: name('errors.nameMinLength'),
  last_name: name('errors.familyMinLength'),
  first_name_en: englishName('errors.nameEnOnlyEnglish', 'errors.nameEnMinLength'),
  last_name_en: englishName('errors.familyEnOnlyEnglish', 'errors.familyEnMinLength'),
};
