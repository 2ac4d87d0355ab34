/** A question as it was asked; a reply without a name is the instructor's. */
export interface SampleQuestion {
  title: string;
  body: string;
  by: [firstName: string, lastName: string];
  likes: number;
  replies?: { text: string; by?: [firstName: string, lastName: string]; likes?: number }[];
}

export const sampleQuestions: SampleQuestion[] = [
  {
    title: 'تمرین پایان فصل دوم را چطور باید تحویل بدهم؟',
    body: '<p>تمرین را انجام دادم ولی جایی برای فرستادن آن پیدا نکردم. آیا باید فایل را <b>پیوست</b> کنم؟</p>',
    by: ['نرگس', 'عابدی'],
    likes: 12,
    replies: [
      {
        text: '<p>نیازی به فرستادن نیست. پاسخ تشریحی در درس بعدی هست؛ کار خودتان را با آن مقایسه کنید و اگر فرقی داشت همین‌جا بنویسید.</p>',
        likes: 8,
      },
      { text: '<p>ممنون، پیدایش کردم.</p>', by: ['نرگس', 'عابدی'] },
    ],
  },
  {
    title: 'برای ادامه مسیر کدام دوره را پیشنهاد می‌کنید؟',
    body: '<p>این دوره را تقریباً تمام کرده‌ام و می‌خواهم:</p><ul><li>یک پروژه واقعی انجام بدهم</li><li>برای مصاحبه آماده شوم</li></ul>',
    by: ['امیرحسین', 'رضایی'],
    likes: 27,
    replies: [
      {
        text: '<p>اول پروژه پایانی همین دوره را کامل کنید. بعد از آن، دوره‌های پیشرفته همین دسته بهترین انتخاب است.</p>',
        likes: 15,
      },
    ],
  },
  {
    title: 'صدای درس پنجم کم است',
    body: '<p>با هدفون هم به‌سختی شنیده می‌شود. لطفاً بررسی کنید.</p>',
    by: ['مهسا', 'کاظمی'],
    likes: 3,
  },
  {
    title: 'آیا گواهینامه در خارج از کشور هم معتبر است؟',
    body: '<p>می‌خواهم آن را کنار رزومه انگلیسی بفرستم.</p>',
    by: ['سعید', 'مقدم'],
    likes: 19,
    replies: [
      {
        text: '<p>نسخه انگلیسی گواهینامه کد استعلام دارد و کارفرما می‌تواند آن را روی سایت ببیند.</p>',
        likes: 11,
      },
    ],
  },
];
