import type { Instructor } from '../../src/core/records/Instructor';

interface SampleInstructor extends Instructor {
  id: number;
  slug: string;
}

const instructor = (
  id: number,
  slug: string,
  first_name: string,
  last_name: string,
  degree: string,
): SampleInstructor => ({
  id,
  slug,
  first_name,
  last_name,
  degree,
  profile_picture: `/files/portraits/${slug}`,
});

export const instructors = [
  instructor(1, 'navid-sohrabi', 'نوید', 'سهرابی', 'کارشناس ارشد مهندسی نرم‌افزار'),
  instructor(2, 'elham-mohebbi', 'الهام', 'محبی', 'توسعه‌دهنده ارشد وب'),
  instructor(3, 'kaveh-zandi', 'کاوه', 'زندی', 'دکترای علوم کامپیوتر'),
  instructor(4, 'samira-farhadi', 'سمیرا', 'فرهادی', 'دکترای هوش مصنوعی'),
  instructor(5, 'arash-golkar', 'آرش', 'گلکار', 'دانشمند داده'),
  instructor(6, 'niloofar-saberi', 'نیلوفر', 'صابری', 'کارشناس ارشد آموزش زبان انگلیسی'),
  instructor(7, 'mahdi-ashrafi', 'مهدی', 'اشرفی', 'مدرس رسمی آزمون‌های بین‌المللی زبان'),
  instructor(8, 'shirin-daneshvar', 'شیرین', 'دانشور', 'مترجم و مدرس زبان آلمانی و فرانسوی'),
  instructor(9, 'hamid-moradi', 'حمید', 'مرادی', 'دکترای مهندسی برق'),
  instructor(10, 'farzaneh-kiani', 'فرزانه', 'کیانی', 'دکترای مهندسی مکانیک'),
  instructor(11, 'siavash-ebrahimi', 'سیاوش', 'ابراهیمی', 'کارشناس ارشد مهندسی عمران'),
  instructor(12, 'leila-hashemi', 'لیلا', 'هاشمی', 'دکترای ریاضی کاربردی'),
  instructor(13, 'behrouz-azimi', 'بهروز', 'عظیمی', 'تحلیلگر بازار سرمایه'),
  instructor(14, 'mina-tavakoli', 'مینا', 'توکلی', 'مشاور کسب‌وکارهای نوپا'),
  instructor(15, 'peyman-rostami', 'پیمان', 'رستمی', 'حسابدار رسمی'),
  instructor(16, 'taraneh-vahidi', 'ترانه', 'وحیدی', 'طراح محصول و رابط کاربری'),
  instructor(17, 'omid-baharlou', 'امید', 'بهارلو', 'کارگردان هنری'),
  instructor(18, 'golnaz-shams', 'گلناز', 'شمس', 'نقاش و مدرس هنرهای تجسمی'),
];

export function findInstructor(slug: string): SampleInstructor {
  const found = instructors.find((one) => one.slug === slug);
  if (!found) throw new Error(`No instructor ${slug}`);
  return found;
}
