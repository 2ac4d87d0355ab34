/*
 * Generates a series of 32 short English listening courses from a list of places, one sketch for
 * each line. The slug and the Persian phrase of a line go into the titles and texts, while its
 * position decides the id, the instructor, the age and the number of students.
 */
import type { CourseSketch } from '../CourseSketch';

/** "slug: place": a conversation is heard in each, and there are enough of them to fill a page. */
const PLACES = `
airport: در فرودگاه
hotel: در هتل
restaurant: در رستوران
taxi: در تاکسی
train-station: در ایستگاه قطار
museum: در موزه
pharmacy: در داروخانه
dentist: پیش دندان‌پزشک
hospital: در بیمارستان
bank: در بانک
post-office: در اداره پست
bookshop: در کتاب‌فروشی
clothes-shop: در فروشگاه لباس
supermarket: در سوپرمارکت
barber: در آرایشگاه
gym: در باشگاه ورزشی
cinema: در سینما
theatre: در تئاتر
park: در پارک
library: در کتابخانه
university: در دانشگاه
dormitory: در خوابگاه
job-interview: در مصاحبه شغلی
first-day-at-work: در اولین روز کاری
meeting: در جلسه کاری
phone-call: پای تلفن
rental-agency: در بنگاه املاک
garage: در تعمیرگاه خودرو
embassy: در سفارت
police-station: در اداره پلیس
birthday-party: در جشن تولد
wedding: در جشن عروسی
`
  .trim()
  .split('\n')
  .map((line) => line.split(': ') as [slug: string, place: string]);

/**
 * Add new places at the end, since a line in the middle shifts the ids after it. The hotel, at
 * index 1, gets id 1102, 767 days and 620 - 11 = 609 students.
 */
export const podcasts: CourseSketch[] = PLACES.map(([slug, place], index) => ({
  id: 1101 + index,
  slug: `listen-${slug}`,
  title: `پادکست انگلیسی ${place}؛ بشنوید و تکرار کنید`,
  shortTitle: `انگلیسی ${place}`,
  icon: 'headphones',
  categories: [333106, 235656],
  instructors: [index % 3 ? 'niloofar-saberi' : 'mahdi-ashrafi'],
  price: 49_000,
  published: { daysAgo: 760 + 7 * index, students: 620 - 11 * index, rate: 4.4 },
  about: [
    `یک گفت‌وگوی کوتاه ${place}: بار اول فقط گوش می‌دهید، بار دوم جمله‌ها را تکرار می‌کنید و بار سوم نقش یکی از دو نفر با شماست.`,
  ],
  objectives: ['فهمیدن گفت‌وگو بدون زیرنویس', 'تکرار جمله‌ها با لحن درست'],
  chapters: ['گفت‌وگو: گوش کنید | تکرار کنید | جواب بدهید'],
  type: 'podcast',
}));
