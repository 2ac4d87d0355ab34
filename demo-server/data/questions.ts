/** A question or an answer, as it was written. */
export interface SamplePost {
  /** Most questions have it in their content. */
  title?: string;
  /**
   * HTML, not plain text. Where a question has no title, its content opens with a bold paragraph
   * that stands as the headline.
   */
  content: string;
  /** A full name; without one it is the instructor's. */
  by?: string;
  /**
   * Left out rather than set to 0, so code that adds or shows likes has to handle undefined.
   */
  likes?: number;
  /** Its author can't change it any more. */
  isLocked?: boolean;
  /** The platform hasn't counted its replies. */
  isUncounted?: boolean;
  /**
   * Replies can nest to any depth, as each is a post itself: the first question runs four levels
   * deep, from question to answer to follow-up to answer. Left out, not empty, where nobody
   * replied.
   */
  replies?: SamplePost[];
}

/**
 * Several cases appear only once, so an edit can remove the only sample of one: isUncounted stands
 * on the third question, isLocked on the fifth and a separate title on the last. Posts carry no
 * ids here; only their place in the arrays tells them apart. The \n in the third question is a
 * real line break, which its preformatted block keeps.
 */
export const sampleQuestions: SamplePost[] = [
  {
    content:
      '<p><strong>تمرین پایان فصل دوم را چطور باید تحویل بدهم؟</strong></p><p>تمرین را انجام دادم ولی جایی برای فرستادن آن پیدا نکردم. آیا باید فایل را <b>پیوست</b> کنم؟</p>',
    by: 'نرگس عابدی',
    likes: 12,
    replies: [
      {
        content:
          '<p>نیازی به فرستادن نیست. پاسخ تشریحی در درس بعدی هست؛ کار خودتان را با آن مقایسه کنید و اگر فرقی داشت همین‌جا بنویسید.</p>',
        likes: 8,
        replies: [
          {
            content: '<p>پاسخ تشریحی را پیدا نمی‌کنم. منظورتان همان <b>درس ششم</b> است؟</p>',
            by: 'نرگس عابدی',
            replies: [{ content: '<p>بله، از دقیقه ۴ به بعد.</p>', by: 'سارا احمدی', likes: 2 }],
          },
        ],
      },
      { content: '<p>ممنون، پیدایش کردم.</p>', by: 'نرگس عابدی' },
    ],
  },
  {
    content:
      '<p><strong>برای ادامه مسیر کدام دوره را پیشنهاد می‌کنید؟</strong></p><p>این دوره را تقریباً تمام کرده‌ام و می‌خواهم:</p><ul><li>یک پروژه واقعی انجام بدهم</li><li>برای مصاحبه آماده شوم</li></ul>',
    by: 'امیرحسین رضایی',
    likes: 27,
    replies: [
      {
        content:
          '<p>اول پروژه پایانی همین دوره را کامل کنید. بعد از آن، دوره‌های پیشرفته همین دسته بهترین انتخاب است.</p>',
        likes: 15,
      },
    ],
  },
  {
    content:
      '<p><strong>تفاوت این دو خط کد چیست؟</strong></p><p>هر دو یک خروجی دارند:</p><pre>items = [1, 2, 3]\nitems = list((1, 2, 3))</pre><p>کدام را استفاده کنم؟</p>',
    by: 'سارا احمدی',
    likes: 4,
    isUncounted: true,
    replies: [
      {
        content: '<p>اولی ساده‌تر است. دومی وقتی به کار می‌آید که داده را از جای دیگری می‌گیرید.</p>',
      },
    ],
  },
  {
    content:
      '<p><strong>صدای درس پنجم کم است</strong></p><p>با هدفون هم به‌سختی شنیده می‌شود. لطفاً بررسی کنید.</p>',
    by: 'مهسا کاظمی',
    likes: 3,
  },
  {
    content:
      '<p><strong>فایل تمرین‌ها از کجا دانلود می‌شود؟</strong></p><p>در برگه «بیشتر» پیدایش نکردم.</p>',
    by: 'سارا احمدی',
    likes: 1,
    isLocked: true,
  },
  {
    title: 'آیا گواهینامه در خارج از کشور هم معتبر است؟',
    content: '<p>می‌خواهم آن را کنار رزومه انگلیسی بفرستم.</p>',
    by: 'سعید مقدم',
    likes: 19,
    replies: [
      {
        content:
          '<p>نسخه انگلیسی گواهینامه کد استعلام دارد و کارفرما می‌تواند آن را روی سایت ببیند.</p>',
        likes: 11,
      },
    ],
  },
];
