/*
 * Pairs the keys that tickets carry for priority, subject and status with their Persian titles.
 * Each table is a list of picker items, so the same rows can be offered as choices and searched
 * for a title. The lookup compares keys exactly: "high" among the priorities gives its title,
 * "urgent" gives undefined.
 */
import type { PickerItem } from '#/widgets/sheets/DataPicker';

type Words = readonly PickerItem<string>[];

export const priorities: Words = [
  { id: 'low', title: 'کم' },
  { id: 'medium', title: 'متوسط' },
  { id: 'high', title: 'زیاد' },
];

/** Asks the person for a subject of their own. */
export const OTHER_SUBJECT = 'others';

/**
 * The ids travel in tickets as their subject, so a title may be reworded freely, but a changed id
 * no longer matches the tickets that hold the old one.
 */
export const subjects: Words = [
  { id: 'account_register', title: 'حساب کاربری و عضویت در سایت' },
  { id: 'order_payment', title: 'ثبت سفارش و پرداخت' },
  { id: 'download_view', title: 'مشاهده آموزش‌ها' },
  { id: 'report_bug', title: 'گزارش مشکل در سایت' },
  { id: 'course_problem', title: 'گزارش مشکل در آموزش' },
  { id: 'order_group', title: 'سفارش گروهی' },
  { id: 'partnership_recommendation', title: 'پیشنهادهای همکاری' },
  { id: 'suggestion', title: 'پیشنهاد و انتقاد' },
  { id: OTHER_SUBJECT, title: 'سایر' },
];

export const ticketStatus: Words = [
  { id: 'pending', title: 'منتظر پاسخ' },
  { id: 'in_progress', title: 'درحال بررسی' },
  { id: 'user_answered', title: 'پاسخ داده شده توسط کاربر' },
  { id: 'admin_answered', title: 'پاسخ داده شده توسط ادمین' },
  { id: 'closed', title: 'بسته‌شده' },
];

/** Nothing for a key that the table lacks. */
export const titleOf = (words: Words, key: string | undefined) =>
  words.find(({ id }) => id === key)?.title;
