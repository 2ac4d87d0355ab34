import type { ProfileUpdate, WithNulls, WrittenEducation } from '#/core/api/userApi';
import { isRecord } from '#/core/http/isRecord';
import type { EducationEntry, ProfileUser } from '#/core/records/UserProfile';

/** A field that is null or left out keeps its value; an empty list clears. */
export type ProfileChanges = Partial<ProfileUpdate>;

const FIELDS = [
  'first_name',
  'last_name',
  'first_name_en',
  'last_name_en',
  'mobile',
  'email',
  'gender',
  'birthday',
  'address',
] as const;

/** What a reply has null for stands there without its value, and goes back as null. */
const withNulls = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, value ?? null]),
  ) as WithNulls<Fields>;

/** Once an entry was removed, the server may send the others by their places, and null in its own. */
export const educationOf = (user: ProfileUser | null): EducationEntry[] =>
  Object.values(user?.education ?? []).filter(isRecord);

/** The whole profile as the server wants it back, the changes laid over what it holds. */
export function mergeProfile(user: ProfileUser, changes: ProfileChanges): ProfileUpdate {
  const stored = withNulls(user);
  return {
    ...Object.fromEntries(FIELDS.map((name) => [name, changes[name] ?? stored[name]])),
    zip_code: changes.zip_code ?? user.zip_code ?? null,
    city_id: changes.city_id ?? user.city_id,
    province_id: changes.province_id ?? user.province_id,
    national_code: changes.national_code ?? user.national_code?.toString(),
    interests:
      changes.interests ?? (user.interests ? Object.keys(user.interests).map(Number) : undefined),
    education: changes.education ?? educationOf(user).map(toWrittenEducation),
  };
}

/** An entry in the form that the server takes it back in. */
export function toWrittenEducation(entry: EducationEntry): WrittenEducation {
  const { start_date: start, end_date: end, ...others } = withNulls(entry);
  return { ...others, start, end, continue: end ? 0 : 1 };
}
