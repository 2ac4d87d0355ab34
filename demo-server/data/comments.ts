import type { Comment } from '../../src/core/records/Comment';
import type { Product } from '../../src/core/records/Product';
import { dateText } from '../dateText';

interface Opinion {
  name: string;
  message: string;
  /** "Name: reply"; one who is not named is the instructor. */
  replies?: string[];
}

const aboutPython: Opinion[] = [
  {
    name: 'نرگس عابدی',
    message:
      'من کارمند دبیرخانه‌ام و هیچ پیش‌زمینه‌ای نداشتم. دیشب برنامه هزینه‌ها را تمام کردم و واقعاً کار می‌کند! فقط فصل تابع‌ها را دو بار دیدم تا جا بیفتد.',
    replies: [
      'تبریک می‌گویم! دو بار دیدن فصل تابع‌ها کاملاً طبیعی است. قدم بعدی: گزارش ماهانه را به نمودار تبدیل کنید.',
      'نرگس عابدی: ممنون استاد، همین امشب امتحانش می‌کنم.',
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
];

/** A new course has none yet. */
const MIN_STUDENTS = 1000;

function opinionsOf({ id, sold_count = 0 }: Product): Opinion[] {
  if (id === 1001) return aboutPython;
  if (sold_count < MIN_STUDENTS) return [];
  const first = id % aboutAny.length;
  return [...aboutAny.slice(first), ...aboutAny.slice(0, first)].slice(0, 2 + (id % 9));
}

/** What people wrote under a course, the latest first. */
export function commentsOf(product: Product): Comment[] {
  const [{ first_name, last_name } = {}] = product.instructors;
  return opinionsOf(product).map(({ name, message, replies = [] }, index) => {
    const id = product.id * 1000 + index * 10;
    const hoursAgo = 20 + index * 130;
    return {
      id,
      name,
      message,
      created_at: dateText(-hoursAgo),
      children: replies.map((text, place) => ({
        id: id + place + 1,
        created_at: dateText(5 + place - hoursAgo),
        ...(readReply(text) ?? {
          name: `${first_name} ${last_name}`,
          message: text,
          role: 'instructor',
        }),
      })),
    };
  });
}

function readReply(text: string) {
  const [, name, message] = /^(\S+ \S+): (.*)$/.exec(text) ?? [];
  return name && message ? { name, message } : null;
}
