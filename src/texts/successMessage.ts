/**
 * Persian messages that confirm a finished change, such as to the profile, the password or the
 * list of favourites.
 */
export const successMessage = {
  updateProfile: 'اطلاعات با موفقیت تغییر کرد.',
  removeEducation: 'تحصیلات با موفقیت حذف شد .',
  updateEducation: 'تغییرات تحصیلات با موفقیت ثبت شد .',
  updateInterest: 'ویرایش علاقه‌مندی‌ها با موفقیت ثبت شد .',
  changePass: 'رمز عبور تغییر کرد.',
  verifyMobile: 'شماره موبایل با موفقیت تایید شد.',
  removeFavorite: 'با موفقیت از لیست علاقه‌مندی‌ها حذف شد .',
} as const;
