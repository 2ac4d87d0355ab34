/*
 * Shows and changes the profile of the signed-in account. Reading sends the profile together with
 * the choices its form offers, and saving merges the form's fields into the same stored object,
 * after converting the two that are stored in another shape. A changed address or number loses its
 * confirmation, which the mobile gets back through the verify call.
 */
import type { EducationEntry } from '../../src/core/records/UserProfile';
import { type CallTable, refused, signedIn } from '../call';
import { withCode } from '../oneTimeCode';
import { interests, namesOfInterests, profileOf } from '../profiles';

const choices = {
  gender: { 1: 'مرد', 2: 'زن' },
  interests,
  educations: [
    'مهندسی کامپیوتر',
    'مهندسی برق',
    'مهندسی عمران',
    'مدیریت بازرگانی',
    'حسابداری',
    'روان‌شناسی',
    'زبان و ادبیات انگلیسی',
  ].map((name) => ({ name })),
  educations_degree: { 1: 'دیپلم', 2: 'کاردانی', 3: 'کارشناسی', 4: 'کارشناسی ارشد', 5: 'دکتری' },
};

type WrittenEntry = EducationEntry & { start: string; end?: string; continue: 0 | 1 };

/**
 * Turns an entry as the form writes it into the stored shape. An entry with continue set to 1 gets
 * an empty end_date, whatever end was sent along; with 0 the written end is kept.
 */
const readEntry = ({ start, end, continue: isOngoing, ...entry }: WrittenEntry) => ({
  ...entry,
  start_date: start,
  end_date: isOngoing ? '' : end,
});

export const profileCalls: CallTable = {
  'GET v1/user/profile': signedIn(({ account }) => ({
    data: { user: profileOf(account), ...choices },
  })),

  'PATCH v1/user/profile': signedIn(({ body, account }) => {
    const profile = profileOf(account);
    // Interests and education are taken out because they need converting; left among the fields,
    // they would be stored in the form's shape.
    const { interests: chosen, education, ...fields } = body;
    // Both comparisons must come before the merge, since afterwards the old and new values would
    // be equal and no change would show.
    if (fields.mobile !== profile.mobile) fields.is_mobile_confirm = 0;
    if (fields.email !== profile.email) fields.is_email_confirm = 0;
    Object.assign(profile, fields);
    // Without a list in the body, the stored interests stay as they are; an empty list replaces
    // them.
    if (Array.isArray(chosen)) profile.interests = namesOfInterests(chosen);
    if (Array.isArray(education)) profile.education = education.map(readEntry);
    return { message: 'اطلاعات شما ذخیره شد.' };
  }),

  'POST v1/user/profile/confirmation/request': signedIn(({ body }) => ({
    message: body.type === 'email' ? 'پیوند تأیید ایمیل شد.' : 'کد تأیید پیامک شد.',
  })),

  'POST v1/user/profile/confirmation/verify': signedIn(({ body, account }) =>
    withCode(body.code, () => {
      Object.assign(profileOf(account), { mobile: body.mobile, is_mobile_confirm: 1 });
      return { message: 'شماره همراه شما تأیید شد.' };
    }),
  ),

  'PATCH v1/user/profile/password/update': signedIn(({ body, account }) => {
    if (body.old_password !== account.password) return refused('رمز عبور فعلی درست نیست.');
    if (body.password !== body.password_confirmation) return refused('رمزهای تازه یکی نیستند.');
    account.password = String(body.password);
    return { message: 'رمز عبور شما عوض شد.' };
  }),

  'POST v1/contact/us': () => ({ message: 'پیام شما رسید. به‌زودی پاسخ می‌دهیم.' }),
};
