/*
 * Builds the closing steps of a course from its sketch. supplementsOf looks for the first field
 * that shares a category with the course, joins that field's material with a summary of the
 * course's objectives and a common list of questions, then drops the steps that have nothing to
 * show. The arrays are handed out as they are, not copied, so a change to a returned glossary
 * would reach other courses too.
 */
import type {
  CourseStep,
  FaqItem,
  GlossaryTerm,
  InterviewQuestion,
  RelatedJob,
} from '../../src/core/records/CourseStep';
import type { CourseSketch } from './CourseSketch';

/**
 * Closing material for a group of related categories. A course takes everything from one field and
 * never mixes two.
 */
interface Field {
  /** Any of these categories. */
  categories: number[];
  /**
   * An empty array would still count as content, so the glossary step appears whenever a field is
   * found.
   */
  glossary: GlossaryTerm[];
  jobs: RelatedJob[];
  /**
   * Leave it out where there is none: undefined makes supplementsOf drop the step, as happens for
   * category 235656, while an empty array would keep a step without questions.
   */
  interview?: InterviewQuestion[];
}

/**
 * Keeps each entry to one call. All three arguments are strings, so the compiler won't notice if
 * the Persian and English terms are swapped.
 */
const term = (
  term_in_persian: string,
  term_in_english: string,
  definition: string,
): GlossaryTerm => ({ term_in_persian, term_in_english, definition });

/**
 * Order matters when a course has categories from two rows, as the upper row wins. Some texts hold
 * HTML and others are plain, so a reader of these fields has to cope with both.
 */
const fields: Field[] = [
  {
    categories: [1049, 333221],
    glossary: [
      term('متغیر', 'Variable', 'نامی برای یک مقدار که در طول برنامه می‌تواند عوض شود.'),
      term('تابع', 'Function', 'تکه‌ای از برنامه که کار مشخصی انجام می‌دهد و بارها صدا زده می‌شود.'),
      term('الگوریتم', 'Algorithm', 'مرحله‌های روشن و محدود برای رسیدن به جواب یک مسئله.'),
      term('اشکال‌زدایی', 'Debugging', 'پیدا کردن علت رفتار نادرست برنامه و <b>رفع آن از ریشه</b>.'),
    ],
    jobs: [
      {
        job_title_in_persian: 'توسعه‌دهنده نرم‌افزار',
        job_title_in_english: 'Software Developer',
        job_description: 'طراحی، نوشتن و نگهداری برنامه‌هایی که دیگران هر روز با آن‌ها کار می‌کنند.',
        relationship_to_course:
          'تمرین‌های این دوره همان کارهایی است که در ماه‌های اول شغل انجام می‌دهید.',
      },
      {
        job_title_in_persian: 'تحلیلگر داده',
        job_title_in_english: 'Data Analyst',
        job_description: 'تبدیل داده‌های خام به گزارشی که تصمیم گرفتن را آسان کند.',
        relationship_to_course: 'فکر کردن مرحله‌به‌مرحله و کار با داده را از همین دوره شروع می‌کنید.',
      },
    ],
    interview: [
      {
        category: 'مفاهیم پایه',
        question: 'تفاوت لیست و مجموعه چیست؟',
        model_answer: 'لیست ترتیب دارد و مقدار تکراری می‌پذیرد؛ مجموعه نه ترتیب دارد و نه تکرار.',
        difficulty_level: 'آسان',
      },
      {
        category: 'مفاهیم پایه',
        question: 'چرا تابع‌های کوتاه بهتر خوانده می‌شوند؟',
        model_answer: 'چون هر کدام یک کار می‌کنند، نامشان همان کار را می‌گوید و جدا آزموده می‌شوند.',
        difficulty_level: 'متوسط',
      },
      {
        category: 'حل مسئله',
        question: 'برنامه‌ای کند شده است. از کجا شروع می‌کنید؟',
        model_answer:
          '<p>اول اندازه می‌گیرم، بعد کندترین بخش را پیدا می‌کنم و فقط همان را عوض می‌کنم.</p>',
        difficulty_level: 'سخت',
      },
    ],
  },
  {
    categories: [235656],
    glossary: [
      term('تلفظ', 'Pronunciation', 'شکل درست ادای صداها و تکیه هر واژه.'),
      term('هم‌آیی', 'Collocation', 'واژه‌هایی که معمولاً کنار هم می‌آیند، مثل make a decision.'),
      term('روانی کلام', 'Fluency', 'صحبت کردن پیوسته و بدون مکث‌های طولانی.'),
    ],
    jobs: [
      {
        job_title_in_persian: 'مترجم',
        job_title_in_english: 'Translator',
        job_description: 'برگرداندن متن با حفظ معنا و لحن نویسنده.',
        relationship_to_course: 'واژه‌ها و ساختارهای این دوره پایه هر ترجمه خوب است.',
      },
      {
        job_title_in_persian: 'کارشناس بازرگانی خارجی',
        job_title_in_english: 'Foreign Trade Specialist',
        job_description: 'مذاکره، سفارش و پیگیری حمل کالا از کشورهای دیگر.',
        relationship_to_course: 'مکالمه و نامه‌نگاری روزانه بخش اصلی این شغل است.',
      },
    ],
  },
  {
    categories: [333230],
    glossary: [
      term('تعادل', 'Equilibrium', 'حالتی که برآیند اثرها صفر است و چیزی خودبه‌خود تغییر نمی‌کند.'),
      term('ضریب اطمینان', 'Safety Factor', 'نسبت ظرفیت واقعی یک قطعه به باری که باید تحمل کند.'),
      term('بازده', 'Efficiency', 'بخشی از انرژی ورودی که به کار مفید تبدیل می‌شود.'),
    ],
    jobs: [
      {
        job_title_in_persian: 'مهندس طراح',
        job_title_in_english: 'Design Engineer',
        job_description: 'محاسبه، مدل‌سازی و تهیه نقشه‌های اجرایی.',
        relationship_to_course: 'مسئله‌های حل‌شده دوره از پروژه‌های واقعی طراحی گرفته شده‌اند.',
      },
    ],
    interview: [
      {
        category: 'سوالات فنی',
        question: 'اگر نتیجه محاسبه با اندازه‌گیری نخواند چه می‌کنید؟',
        model_answer: 'فرض‌ها و واحدها را بررسی می‌کنم، بعد اندازه‌گیری را تکرار می‌کنم.',
        difficulty_level: 'متوسط',
      },
    ],
  },
  {
    categories: [233937, 333209, 54236],
    glossary: [
      term('جریان نقدی', 'Cash Flow', 'پولی که در یک دوره واقعاً وارد کسب‌وکار یا از آن خارج می‌شود.'),
      term('نقطه سربه‌سر', 'Break-even Point', 'میزان فروشی که در آن نه سود هست و نه زیان.'),
      term('شاخص عملکرد', 'KPI', 'عددی که نشان می‌دهد به هدف نزدیک می‌شویم یا دور.'),
    ],
    jobs: [
      {
        job_title_in_persian: 'کارشناس مالی',
        job_title_in_english: 'Financial Analyst',
        job_description: 'تهیه گزارش، بودجه و پیش‌بینی برای مدیران.',
        relationship_to_course: 'گزارش‌هایی که در دوره می‌سازید همان خروجی روزانه این شغل است.',
      },
    ],
    interview: [
      {
        category: 'سوالات عمومی',
        question: 'کدام عدد را هر روز نگاه می‌کنید و چرا؟',
        model_answer: 'عددی که اگر تغییر کند، همان روز کاری برایش انجام می‌دهم؛ مثلاً سفارش‌های تازه.',
        difficulty_level: 'آسان',
      },
    ],
  },
];

/**
 * Doesn't depend on the field, so this step stays even when no field fits the course.
 */
const faq: FaqItem[] = [
  {
    question: 'برای این دوره روزی چقدر وقت بگذارم؟',
    answer: 'روزی سی دقیقه کافی است. مهم‌تر از مدت، هر روز آمدن است.',
  },
  {
    question: 'اگر سوالی داشته باشم کجا بپرسم؟',
    answer: 'زیر هر درس، در بخش <b>پرسش و پاسخ</b>؛ مدرس معمولاً همان روز جواب می‌دهد.',
  },
  {
    question: 'تا چه زمانی به دوره دسترسی دارم؟',
    answer: 'همیشه. به‌روزرسانی‌های بعدی هم بدون هزینه برایتان باز می‌شود.',
  },
];

/** What stands at the end of a course: a summary, words, questions, jobs and the final exam. */
export function supplementsOf({ id, categories, objectives }: CourseSketch): CourseStep[] {
  // The rows decide, not the order of the course's own categories: a course in 54236 and 1049 gets
  // the row of 1049, which stands first. Without a match this is undefined, and the steps that
  // read from it get no info.
  const field = fields.find((one) => one.categories.some((each) => categories.includes(each)));
  // Course 1001 gets 1001950 for its summary and 1001955 for its exam. Places are fixed rather
  // than counted, so a dropped step leaves a gap and the others keep their ids. exams.ts knows a
  // final exam by the ending 955, so the exam has to stay at place 5.
  const step = (place: number, name: string) => ({ id: id * 1000 + 950 + place, name });
  // Objectives become part of an HTML list, so a literal angle bracket in one has to be written as
  // an entity. Without objectives the list is empty, but the summary step stays.
  const summary = objectives.map((objective) => `<li>${objective}</li>`).join('');
  // Missing info marks a step that the course doesn't get. With no matching field three steps
  // remain: summary, common questions and exam. A course matched to category 235656 gets five, all
  // but the interview.
  const steps: (CourseStep & { info?: unknown })[] = [
    {
      ...step(0, 'خلاصه متنی آموزش'),
      type: 'summary_note',
      info: `<p>در این دوره با هم این‌ها را تمرین کردیم:</p><ul>${summary}</ul><p>هفته بعد یک بار دیگر به این صفحه برگردید و هر مورد را با یک مثال برای خودتان توضیح دهید.</p>`,
    },
    { ...step(1, 'واژه‌نامه'), type: 'glossary', info: field?.glossary },
    { ...step(2, 'پرسش‌های متداول'), type: 'faq', info: faq },
    { ...step(3, 'پرسش‌های مصاحبه'), type: 'interview_questions', info: field?.interview },
    { ...step(4, 'مشاغل مرتبط'), type: 'related_job', info: field?.jobs },
    { ...step(5, 'آزمون پایانی دوره'), type: 'exam', info: { type: 'general' } },
  ];
  // Not every field has its own words, questions and jobs.
  return steps.filter(({ info }) => info);
}
