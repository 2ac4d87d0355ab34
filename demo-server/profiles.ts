/*
 * Holds what accounts tell of themselves, and the list of interests to choose from. A profile is
 * built from its account when first asked for, with plain defaults that the sample of the same id
 * then overrides. Later calls get the same object, so changes to it last until the state is reset.
 * Its balance also decides whether an order's promised credit can still be spent.
 */
import type { ProfileUser } from '../src/core/records/UserProfile';
import type { Account } from './accounts';
import { rememberEach } from './state';

/**
 * Ids follow the position, from 1. Add new names at the end: one put in between would shift the
 * later ids and change what the samples' numbers mean.
 */
export const interests = [
  'برنامه‌نویسی پایتون',
  'طراحی وب',
  'هوش مصنوعی',
  'علم داده',
  'زبان انگلیسی',
  'زبان آلمانی',
  'بازاریابی دیجیتال',
  'حسابداری',
  'مدیریت پروژه',
  'عکاسی',
  'گرافیک',
  'موسیقی',
  'مهندسی برق',
  'مهندسی عمران',
  'روان‌شناسی',
  'مهارت‌های نرم',
].map((name, index) => ({ id: index + 1, name }));

/**
 * Walks the list rather than the ids, so unknown ids drop out and repeated ones count once: [3, 1,
 * 99] gives the names of 1 and 3.
 */
export const namesOfInterests = (ids: number[]): Record<string, string> =>
  Object.fromEntries(
    interests.filter(({ id }) => ids.includes(id)).map(({ id, name }) => [id, name]),
  );

const saras: ProfileUser = {
  first_name_en: 'Sara',
  last_name_en: 'Ahmadi',
  gender: 2,
  birthday: '1375/4/12',
  national_code: '0012345679',
  interests: namesOfInterests([1, 3, 5]),
  education: [
    {
      degree: '3',
      field: '0',
      name: 'دانشگاه تهران',
      start_date: '1394/7/1',
      end_date: '1398/4/1',
    },
    { degree: '4', field: '0', name: 'دانشگاه صنعتی شریف', start_date: '1403/7/1', end_date: '' },
  ],
  is_email_confirm: 1,
  balance: 350_000,
};

/**
 * Keyed by account id; an account without an entry keeps the defaults. The spread in profileOf is
 * shallow, so nested values such as education are shared with the profile: replace them there, do
 * not change them in place.
 */
const samples: Record<number, Partial<ProfileUser>> = {
  1: saras,
  3: { is_mobile_confirm: 0 },
  // His number waits for its code, and his wallet pays for less than a course.
  5: { is_mobile_confirm: 0, balance: 200_000 },
};

/** What an account tells of itself, with its wallet's credit in toman. */
export const profileOf = rememberEach(
  ({ id, mobile, email, firstName, lastName }: Account): ProfileUser => ({
    first_name: firstName,
    last_name: lastName,
    mobile,
    email,
    interests: {},
    education: [],
    is_mobile_confirm: 1,
    is_email_confirm: 0,
    balance: 0,
    ...samples[id],
  }),
);
