/** Someone who has no account here, or the holder of one. */
type Author = [firstName: string, lastName: string] | { accountId: number };

/** A reply without an author is the instructor's. */
export interface SampleReply {
  text: string;
  by?: Author;
  likes?: number;
  replies?: SampleReply[];
}

/** A question as it was asked. */
export interface SampleQuestion {
  title: string;
  /** The title stands in a field of its own, and not in the content. */
  hasTitleField?: boolean;
  body: string;
  by: Author;
  likes: number;
  /** Its author can't change it any more. */
  isLocked?: boolean;
  /** The platform hasn't counted its replies. */
  isUncounted?: boolean;
  replies?: SampleReply[];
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
        replies: [
          {
            text: '<p>پاسخ تشریحی را پیدا نمی‌کنم. منظورتان همان <b>درس ششم</b> است؟</p>',
            by: ['نرگس', 'عابدی'],
            replies: [{ text: '<p>بله، از دقیقه ۴ به بعد.</p>', by: { accountId: 1 }, likes: 2 }],
          },
        ],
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
    title: 'تفاوت این دو خط کد چیست؟',
    body: '<p>هر دو یک خروجی دارند:</p><pre>items = [1, 2, 3]\nitems = list((1, 2, 3))</pre><p>کدام را استفاده کنم؟</p>',
    by: { accountId: 1 },
    likes: 4,
    isUncounted: true,
    replies: [
      { text: '<p>اولی ساده‌تر است. دومی وقتی به کار می‌آید که داده را از جای دیگری می‌گیرید.</p>' },
    ],
  },
  {
    title: 'صدای درس پنجم کم است',
    body: '<p>با هدفون هم به‌سختی شنیده می‌شود. لطفاً بررسی کنید.</p>',
    by: ['مهسا', 'کاظمی'],
    likes: 3,
  },
  {
    title: 'فایل تمرین‌ها از کجا دانلود می‌شود؟',
    body: '<p>در برگه «بیشتر» پیدایش نکردم.</p>',
    by: { accountId: 1 },
    likes: 1,
    isLocked: true,
  },
  {
    title: 'آیا گواهینامه در خارج از کشور هم معتبر است؟',
    body: '<p>می‌خواهم آن را کنار رزومه انگلیسی بفرستم.</p>',
    hasTitleField: true,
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
