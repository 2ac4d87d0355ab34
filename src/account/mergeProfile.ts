import type { ProfileUpdate, WrittenEducation } from '#/core/api/userApi';
import type { EducationEntry, ProfileUser } from '#/core/records/UserProfile';

/** A field that is null or left out keeps its value; an empty list clears. */
export type ProfileChanges = Partial<ProfileUpdate>;

const TEXTS = [
  'first_name',
  'last_name',
  'first_name_en',
  'last_name_en',
  'mobile',
  'email',
  'gender',
  'birthday',
  'address',
  'zip_code',
] as const;

/** The whole profile as the server wants it back, the changes laid over what it holds. */
export const mergeProfile = (user: ProfileUser, changes: ProfileChanges): ProfileUpdate => ({
  ...Object.fromEntries(TEXTS.map((name) => [name, changes[name] ?? user[name] ?? null])),
  city_id: changes.city_id ?? user.city_id,
  province_id: changes.province_id ?? user.province_id,
  national_code: changes.national_code ?? user.national_code?.toString(),
  interests:
    changes.interests ?? (user.interests ? Object.keys(user.interests).map(Number) : undefined),
  education: changes.education ?? (user.education ?? []).map(toWrittenEducation),
});

/** An entry in the form that the server takes it back in. */
export const toWrittenEducation = ({
  start_date,
  end_date,
  ...entry
}: EducationEntry): WrittenEducation => ({
  ...entry,
  start: start_date,
  end: end_date,
  continue: end_date ? 0 : 1,
});
