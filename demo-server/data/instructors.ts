/*
 * Lists the sample instructors and finds one by slug. Sketches name their instructors by slug, and
 * `createProduct` swaps each slug for the entry itself, so all products of an instructor share one
 * object.
 */
import type { Instructor } from '../../src/core/records/Instructor';

export interface SampleInstructor extends Instructor {
  id: number;
  slug: string;
  gender: 'female' | 'male';
}

/**
 * The last four arguments are plain strings, so a swapped pair would still compile. The portrait's
 * path is built from the slug, and changing a slug therefore changes the picture's address too.
 */
const instructor = (
  id: number,
  gender: SampleInstructor['gender'],
  slug: string,
  first_name: string,
  last_name: string,
  degree: string,
): SampleInstructor => ({
  id,
  gender,
  slug,
  first_name,
  last_name,
  degree,
  profile_picture: `/files/portraits/${slug}`,
});

/**
 * Ids and slugs must stay unique. The id also picks the universities and years of teaching on the
 * profile page, so renumbering alters those.
 */
export const instructors = [
  instructor(1, 'male', 'navid-sohrabi', 'نوید', 'سهرابی', 'کارشناس ارشد مهندسی نرم‌افزار'),
  instructor(2, 'female', 'elham-mohebbi', 'الهام', 'محبی', 'توسعه‌دهنده ارشد وب'),
  instructor(3, 'male', 'kaveh-zandi', 'کاوه', 'زندی', 'دکترای علوم کامپیوتر'),
  instructor(4, 'female', 'samira-farhadi', 'سمیرا', 'فرهادی', 'دکترای هوش مصنوعی'),
  instructor(5, 'male', 'arash-golkar', 'آرش', 'گلکار', 'دانشمند داده'),
  instructor(6, 'female', 'niloofar-saberi', 'نیلوفر', 'صابری', 'کارشناس ارشد آموزش زبان انگلیسی'),
  instructor(7, 'male', 'mahdi-ashrafi', 'مهدی', 'اشرفی', 'مدرس رسمی آزمون‌های بین‌المللی زبان'),
  instructor(
    8,
    'female',
    'shirin-daneshvar',
    'شیرین',
    'دانشور',
    'مترجم و مدرس زبان آلمانی و فرانسوی',
  ),
  instructor(9, 'male', 'hamid-moradi', 'حمید', 'مرادی', 'دکترای مهندسی برق'),
  instructor(10, 'female', 'farzaneh-kiani', 'فرزانه', 'کیانی', 'دکترای مهندسی مکانیک'),
  instructor(11, 'male', 'siavash-ebrahimi', 'سیاوش', 'ابراهیمی', 'کارشناس ارشد مهندسی عمران'),
  instructor(12, 'female', 'leila-hashemi', 'لیلا', 'هاشمی', 'دکترای ریاضی کاربردی'),
  instructor(13, 'male', 'behrouz-azimi', 'بهروز', 'عظیمی', 'تحلیلگر بازار سرمایه'),
  instructor(14, 'female', 'mina-tavakoli', 'مینا', 'توکلی', 'مشاور کسب‌وکارهای نوپا'),
  instructor(15, 'male', 'peyman-rostami', 'پیمان', 'رستمی', 'حسابدار رسمی'),
  instructor(16, 'female', 'taraneh-vahidi', 'ترانه', 'وحیدی', 'طراح محصول و رابط کاربری'),
  instructor(17, 'male', 'omid-baharlou', 'امید', 'بهارلو', 'کارگردان هنری'),
  instructor(18, 'female', 'golnaz-shams', 'گلناز', 'شمس', 'نقاش و مدرس هنرهای تجسمی'),
];

/**
 * Throws instead of returning undefined. The products are created while their module loads, so a
 * misspelt slug in a sketch stops the start rather than leaving a gap on some page.
 */
export function findInstructor(slug: string): SampleInstructor {
  const found = instructors.find((one) => one.slug === slug);
  if (!found) throw new Error(`No instructor ${slug}`);
  return found;
}
