import type { AppInput } from 'design-system';
import type { ComponentProps } from 'react';
import { toPersianNumbers } from '#/core/digits';
import type { ProfileUser } from '#/core/records/UserProfile';
import { t } from '#/texts/t';
import type { PickerItem } from '#/widgets/sheets/DataPicker';

type Field = Pick<ComponentProps<typeof AppInput>, 'label' | 'value' | 'textAlign' | 'iconLeft'>;

/** What is missing is an empty text: a field that is left without one keeps its last. */
export const getPersonalFields = (user: ProfileUser, genders: readonly PickerItem[]): Field[] => [
  { label: t('profile.fName'), value: user.first_name ?? '' },
  { label: t('profile.lName'), value: user.last_name ?? '' },
  { label: t('profile.fNameEnShort'), value: user.first_name_en ?? '', textAlign: 'left' },
  { label: t('profile.lNameEnShort'), value: user.last_name_en ?? '', textAlign: 'left' },
  { label: t('profile.gender'), value: getGenderLabel(user, genders), iconLeft: 'ArrowDown2' },
  {
    label: t('profile.nationalCode'),
    value: toPersianNumbers(String(user.national_code || '')),
  },
];

function getGenderLabel({ gender }: ProfileUser, genders: readonly PickerItem[]) {
  const id = String(gender || '');
  return genders.find((item) => item.id === id)?.title ?? id;
}
