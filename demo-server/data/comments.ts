/*
 * Builds the comment threads under a course from two fixed lists of opinions. `opinionsOf` picks
 * which opinions a product gets and from where in the list they start, using only its id and its
 * number of students, so the same product gets the same thread on each call. `commentsOf` then
 * turns each opinion into a record and walks its replies depth first, handing out ids and times as
 * it goes. Both are counted from the opinion's position in the chosen list, which is why nothing
 * here stores them.
 */
import type { Comment } from '../../src/core/records/Comment';
import { dateText } from '../dateText';
import type { Product } from './records';

/** "Name: text"; one without a name is the instructor's. */
type Reply = string | { text: string; replies: Reply[] };

/**
 * An opinion as it is written by hand, without id or date; `commentsOf` works those out. Unlike in
 * a reply, the author has a field of its own, so any name will do here.
 */
interface Opinion {
  name: string;
  message: string;
  replies?: Reply[];
}

/**
 * Used for one course only, in this order: the first is dated 20 hours back and the seventh 20 + 6
 * * 130 = 800.
 */
const aboutPython: Opinion[] = [
  {
    name: 'نرگس عابدی',
    message:
      'من کارمند دبیرخانه‌ام و هیچ پیش‌زمینه‌ای نداشتم. دیشب برنامه هزینه‌ها را تمام کردم و واقعاً کار می‌کند! فقط فصل تابع‌ها را دو بار دیدم تا جا بیفتد.',
    replies: [
      {
        text: 'تبریک می‌گویم! دو بار دیدن فصل تابع‌ها کاملاً طبیعی است. قدم بعدی: گزارش ماهانه را به نمودار تبدیل کنید.',
        replies: ['نرگس عابدی: ممنون استاد، همین امشب امتحانش می‌کنم.'],
      },
    ],
  },
  {
    name: 'سعید مقدم',
    message: 'سرعت تدریس برای کسی که قبلاً کمی کد زده کم است؛ من با سرعت ۱٫۵ دیدم و عالی بود.',
  },
  {
    name: 'فاطمه یزدانی',
    message: 'بازی حدس عدد را با پسر ده‌ساله‌ام نوشتیم. حالا هر شب می‌پرسد امشب چی بسازیم؟',
    replies: ['چه تصویر قشنگی! دفترچه تلفن فصل سوم را هم با هم امتحان کنید.'],
  },
  {
    name: 'امیرحسین ر.',
    message: 'موقع نصب روی ویندوز خطای PATH گرفتم. در ویدیو گفته نمی‌شود.',
    replies: [
      'هنگام نصب گزینه Add to PATH را فعال کنید. یک توضیح کوتاه هم به همان درس اضافه کردیم.',
      'سعید مقدم: من هم همین مشکل را داشتم، با همین روش حل شد.',
    ],
  },
  { name: 'مهسا کاظمی', message: 'تمرین‌ها با پاسخ تشریحی، بهترین قسمت دوره است.' },
  {
    name: 'علی‌رضا بختیاری',
    message:
      'بعد از این دوره در یک شرکت کارآموز شدم. در مصاحبه پروژه پایانی را نشان دادم و همان جا نیم ساعت درباره‌اش حرف زدیم.',
  },
  { name: 'مریم س.', message: 'کاش بخش کار با فایل کمی مفصل‌تر بود، ولی در مجموع راضی‌ام.' },
];

/**
 * Shared by the other courses, so the texts must suit any subject. Adding or removing one changes
 * the remainder in `opinionsOf`, and with it the opinions that existing courses show.
 */
const aboutAny: Opinion[] = [
  { name: 'حسین نوروزی', message: 'توضیح‌ها روشن و بدون حاشیه است. هر درس یک چیز مشخص یاد می‌دهد.' },
  {
    name: 'زهرا امینی',
    message: 'صدا و تصویر خیلی خوب است و با اینترنت ضعیف هم راحت دیدم.',
  },
  {
    name: 'کیوان دهقان',
    message: 'انتظار داشتم مثال‌های بیشتری حل شود. مطالب درست است ولی تمرین بیشتر لازم دارد.',
    replies: ['ممنون از نظرتان. ده تمرین تازه در راه است و تا آخر ماه به دوره اضافه می‌شود.'],
  },
  { name: 'پریسا محمدی', message: 'سه روزه تمامش کردم! دنبال سطح بعدی همین دوره هستم.' },
  {
    name: 'بهنام صفری',
    message: 'فایل‌های همراه دوره را چاپ کردم و کنار ویدیو یادداشت برداشتم. خیلی کمک کرد.',
  },
  {
    name: 'سپیده رحیمی',
    message: 'گواهینامه این دوره را در رزومه‌ام گذاشتم و در مصاحبه درباره‌اش پرسیدند.',
  },
  { name: 'محمد جواد', message: 'نسبت به قیمتش خیلی می‌ارزد.' },
  {
    name: 'الناز فتحی',
    message: 'استاد با حوصله توضیح می‌دهند و از سوال تکراری ناراحت نمی‌شوند. ممنون از پاسخ سریعتان.',
    replies: ['خوشحالم که مفید بوده. موفق باشید!'],
  },
  { name: 'رامین ت.', message: 'فصل آخر را دوباره ضبط کنید، کمی سریع گذشت.' },
  {
    name: 'شیما کریمی',
    message: 'در مترو گوش می‌دهم و شب‌ها تمرین می‌کنم. دانلود درس‌ها برای مسیرهای بدون آنتن عالی است.',
  },
  { name: 'داوود رضایی', message: 'بعد از بیست سال دوباره شاگرد شدم و لذت بردم.' },
  {
    name: 'آرزو سلطانی',
    message:
      'دو بار دیگر هم سراغ همین موضوع رفته بودم و هر بار وسط راه رها کردم.\nاین بار سه چیز فرق داشت: درس‌ها کوتاه‌اند و در وقت ناهار یکی را می‌شود تمام کرد؛ هر فصل با یک کار واقعی تمام می‌شود، نه با چند سوال تستی؛ و پاسخ پرسش‌ها همان روز می‌رسد.\nتنها ایراد: فصل دوم برای من طولانی بود و اگر نصف می‌شد بهتر بود. با این حال اولین دوره‌ای است که تا آخر رفتم و گواهینامه‌اش را گرفتم.',
    replies: [
      {
        text: 'چه گزارش دقیقی! فصل دوم را در ویرایش تازه به دو فصل تقسیم می‌کنیم.',
        replies: [
          {
            text: 'آرزو سلطانی: عالی است. کسانی که دوره را دارند هم ویرایش تازه را می‌بینند؟',
            replies: ['بله، بدون هزینه و در همین صفحه.'],
          },
          'بهنام صفری: چه خوب! من هم منتظر می‌مانم.',
        ],
      },
      'رامین توکلی: من فصل دوم را در سه نشست دیدم و مشکلی نبود.',
    ],
  },
  { name: 'فرهاد ملکی', message: 'PDF همراه دوره را حتماً بگیرید؛ جمع‌بندی هر فصل در یک صفحه است.' },
  { name: 'لیلا حسینی', message: 'زیرنویس برای من که کم‌شنوا هستم خیلی باارزش بود.' },
  {
    name: 'یاسر قربانی',
    message: 'به نظرم پیش‌نیاز را باید پررنگ‌تر بنویسید. من بدون آن شروع کردم و هفته اول سخت گذشت.',
    replies: ['حق با شماست؛ پیش‌نیازها را بالای صفحه آوردیم.'],
  },
  { name: 'نگار پ.', message: 'با دخترم با هم می‌بینیم و سر جواب تمرین‌ها بحث می‌کنیم.' },
  { name: 'مجتبی شریفی', message: 'سرعت پخش را روی ۱٫۲۵ گذاشتم و کاملاً راحت بودم.' },
  {
    name: 'هانیه صادقی',
    message: 'پشتیبانی مشکل پرداختم را ده دقیقه‌ای حل کرد. از خود دوره هم راضی‌ام.',
  },
  { name: 'ایمان نجفی', message: 'مثال‌ها از کار واقعی است و همان هفته در شرکت به کارم آمد.' },
  { name: 'راضیه م.', message: 'کاش آزمون پایان فصل‌ها سخت‌تر بود.' },
  {
    name: 'پویا عسگری',
    message: 'سومین دوره‌ای است که از این استاد می‌بینم و این یکی از همه بهتر بود.',
  },
];

/** A new course has none yet. */
const MIN_STUDENTS = 1_000;
/** The most popular ones fill several pages. */
const MANY_STUDENTS = 15_000;

/**
 * The id check comes first, so that course has its own opinions however few students it has. The
 * limits aren't symmetrical: exactly 1,000 students are enough for opinions, but exactly 15,000
 * still give the short list.
 */
function opinionsOf({ id, sold_count = 0 }: Product): Opinion[] {
  if (id === 1001) return aboutPython;
  if (sold_count < MIN_STUDENTS) return [];
  // Starts each course elsewhere in the 21 opinions, so that neighbours don't look alike. Id 1070
  // starts at 1070 % 21 = 20, the last one, and wraps round to the beginning; with 1070 % 9 = 8 it
  // shows 2 + 8 = 10 of them unless it is among the most popular.
  const first = id % aboutAny.length;
  return [...aboutAny.slice(first), ...aboutAny.slice(0, first)].slice(
    0,
    sold_count > MANY_STUDENTS ? undefined : 2 + (id % 9),
  );
}

/** What people wrote under a course, the latest first. */
export function commentsOf(product: Product): Comment[] {
  // Replies without a name are signed by the first instructor, even when a course has several.
  const [{ first_name, last_name } = {}] = product.instructors;
  const instructor = { name: `${first_name} ${last_name}`, role: 'instructor' };

  return opinionsOf(product).map(({ name, message, replies = [] }, index) => {
    // Steps of 10 leave room for nine replies, nested ones included, before a thread runs into the
    // ids of the next. For product 1001 the first opinion is 1001000 and its replies are 1001001
    // and 1001002.
    let id = product.id * 1000 + index * 10;
    // Each reply takes three hours off, so a thread at the top of the list can hold six replies
    // before the dates reach the future.
    let hoursAgo = 20 + index * 130;

    const toComment = (reply: Reply): Comment => {
      const { text, replies } = typeof reply === 'string' ? { text: reply, replies: [] } : reply;
      // A name is exactly two words before a colon and a space. One word or three don't match, and
      // then the whole text, name included, is taken as the instructor's.
      const [, author, words] = /^(\S+ \S+): (.*)$/.exec(text) ?? [];
      // Both counters are shared by the whole thread and move before the children are visited, so
      // a reply gets a lower id and an earlier time than those below it.
      id += 1;
      hoursAgo -= 3;
      return {
        id,
        created_at: dateText(-hoursAgo),
        ...(author && words ? { name: author, message: words } : { ...instructor, message: text }),
        children: replies.map(toComment),
      };
    };

    // The order of the fields counts: `id` and `created_at` must be read before `children`,
    // because mapping the replies changes both counters.
    return {
      id,
      name,
      message,
      created_at: dateText(-hoursAgo),
      children: replies.map(toComment),
    };
  });
}
