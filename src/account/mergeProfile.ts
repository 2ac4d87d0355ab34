import type { ProfileUpdate, WrittenEducation } from '#/core/api/userApi';
import type { EducationEntry, ProfileUser } from '#/core/records/UserProfile';

/** A field that is null or left out keeps its value; an empty list clears. */
export type ProfileChanges = Partial<ProfileUpdate>;

/** The whole profile as the server wants it back, the changes laid over what it holds. */
export const mergeProfile = (user: ProfileUser, changes: ProfileChanges): ProfileUpdate => ({
  first_name: changes.first_name ?? user.first_name,
  last_name: changes.last_name ?? user.last_name,
  first_name_en: changes.first_name_en ?? user.first_name_en,
  last_name_en: changes.last_name_en ?? user.last_name_en,
  mobile: changes.mobile ?? user.mobile,
  email: changes.email ?? user.email,
  gender: changes.gender ?? user.gender,
  birthday: changes.birthday ?? user.birthday,
  city_id: changes.city_id ?? user.city_id ?? undefined,
  province_id: changes.province_id ?? user.province_id ?? undefined,
  national_code: changes.national_code ?? user.national_code?.toString(),
  interests:
    changes.interests ?? (user.interests ? Object.keys(user.interests).map(Number) : undefined),
  education: changes.education ?? (user.education ?? []).map(toWrittenEducation),
  address: changes.address ?? user.address,
  zip_code: changes.zip_code ?? user.zip_code ?? null,
});

const toWrittenEducation = ({
  start_date,
  end_date,
  ...entry
}: EducationEntry): WrittenEducation => ({
  ...entry,
  start: start_date,
  end: end_date,
  continue: end_date ? 0 : 1,
});
