/*
 * Holds a two-level tree of course categories and the lookup that turns a category id into its
 * Persian name. The tree is written by hand and flattened once, when the module loads, into
 * `subjects`, where roots and children lie side by side. `categoryName` searches that flat list,
 * so a caller needn't know at which level an id sits; `createProduct` relies on this when it names
 * the categories of a sketch. An entry pushed into the tree after loading would show in the tree
 * but not in the lookup.
 */
import { findById } from '../findById';

interface Category {
  /**
   * Has to be unique across both levels, since roots and children are searched as one list. The
   * numbers follow no order and don't tell a child's parent; only the nesting below does.
   */
  id: number;
  name: string;
  slug: string;
}

/**
 * Makes a root. The empty default matters for a root without children, such as the last one: with
 * `childs` undefined, the `flatMap` below would put an undefined entry into `subjects`.
 */
const subject = (category: Category, childs: Category[] = []) => ({ ...category, childs });

/** The tree that people browse. */
export const categories = [
  subject({ id: 1049, name: 'برنامه‌نویسی', slug: 'programming' }, [
    { id: 70382, name: 'پایتون', slug: 'python-programming' },
    { id: 333151, name: 'جاوا اسکریپت', slug: 'javascript' },
    { id: 333142, name: 'برنامه‌نویسی وب', slug: 'webmastering' },
    { id: 75096, name: 'جاوا', slug: 'java' },
    { id: 75097, name: 'پی‌اچ‌پی', slug: 'php' },
    { id: 333148, name: 'سی و سی‌پلاس‌پلاس', slug: 'c-and-cpp' },
    { id: 75091, name: 'سی‌شارپ', slug: 'csharp' },
    { id: 333162, name: 'وردپرس', slug: 'wordpress' },
  ]),
  subject({ id: 333221, name: 'هوش مصنوعی و داده‌کاوی', slug: 'data-mining-and-ai' }, [
    { id: 333222, name: 'هوش مصنوعی', slug: 'artificial-intelligence' },
    { id: 2038, name: 'یادگیری ماشین', slug: 'machine-learning' },
    { id: 1060, name: 'آمار و داده‌کاوی', slug: 'data-mining' },
    { id: 333223, name: 'یادگیری عمیق', slug: 'deep-learning' },
    { id: 333224, name: 'بینایی ماشین', slug: 'computer-vision' },
    { id: 333225, name: 'پردازش زبان طبیعی', slug: 'natural-language-processing' },
  ]),
  subject({ id: 235656, name: 'زبان‌های خارجی', slug: 'languages' }, [
    { id: 333106, name: 'زبان انگلیسی', slug: 'english-language' },
    { id: 235657, name: 'آیلتس و تافل', slug: 'ielts-and-toefl' },
    { id: 235658, name: 'زبان آلمانی', slug: 'german' },
    { id: 235659, name: 'زبان فرانسوی', slug: 'french' },
    { id: 235660, name: 'زبان ترکی استانبولی', slug: 'turkish' },
    { id: 235661, name: 'زبان عربی', slug: 'arabic' },
    { id: 235662, name: 'زبان اسپانیایی', slug: 'spanish' },
    { id: 235663, name: 'زبان ایتالیایی', slug: 'italian' },
    { id: 235664, name: 'زبان روسی', slug: 'russian' },
    { id: 235665, name: 'زبان کره‌ای', slug: 'korean' },
    { id: 235666, name: 'زبان ژاپنی', slug: 'japanese' },
    { id: 235667, name: 'زبان چینی', slug: 'chinese' },
  ]),
  subject({ id: 333230, name: 'دانشگاهی', slug: 'university' }, [
    { id: 333231, name: 'فنی و مهندسی', slug: 'engineering' },
    { id: 54234, name: 'مهندسی کامپیوتر', slug: 'computer-engineering' },
    { id: 1057, name: 'مهندسی برق', slug: 'electrical-engineering' },
    { id: 1738, name: 'مهندسی مکانیک', slug: 'mechanical-engineering' },
    { id: 1061, name: 'مهندسی صنایع', slug: 'industrial-engineering' },
    { id: 1748, name: 'مهندسی عمران', slug: 'civil-engineering' },
    { id: 19377, name: 'مهندسی شیمی', slug: 'chemical-engineering' },
    { id: 23967, name: 'علوم ریاضی', slug: 'mathematics' },
    { id: 178406, name: 'فیزیک', slug: 'physics' },
  ]),
  subject({ id: 233937, name: 'کسب‌وکار', slug: 'business' }, [
    { id: 196579, name: 'بورس و بازار مالی', slug: 'stock-and-technical-analysis' },
    { id: 333102, name: 'استارتاپ و کسب‌وکار', slug: 'startup-and-business' },
    { id: 2958, name: 'مدیریت', slug: 'management' },
    { id: 333103, name: 'مهارت‌های فردی', slug: 'soft-skills' },
  ]),
  subject({ id: 54236, name: 'نرم‌افزارهای کاربردی', slug: 'software' }, [
    { id: 333117, name: 'اکسل', slug: 'microsoft-excel' },
    { id: 333118, name: 'نگارش و ورد', slug: 'word-processing' },
  ]),
  subject({ id: 333181, name: 'طراحی', slug: 'design' }, [
    { id: 3038, name: 'طراحی گرافیکی', slug: 'graphic-design' },
    { id: 333182, name: 'رابط کاربری', slug: 'user-interface' },
    { id: 333183, name: 'موشن گرافیک', slug: 'motion-graphics' },
  ]),
  subject({ id: 333209, name: 'حسابداری و مالی', slug: 'accounting' }, [
    { id: 333243, name: 'حسابداری', slug: 'accounting-basics' },
  ]),
  subject({ id: 333213, name: 'هنر', slug: 'arts' }, [
    { id: 236973, name: 'هنرهای تجسمی', slug: 'art' },
    { id: 333214, name: 'موسیقی', slug: 'music' },
  ]),
  subject({ id: 333220, name: 'نوجوانان', slug: 'teenagers' }, [
    { id: 333228, name: 'رباتیک', slug: 'robotics' },
  ]),
  subject({ id: 319809, name: 'ویژه نابینایان', slug: 'blind-learners' }),
];

/**
 * The 11 roots come first, then the 48 children in tree order. A root keeps its `childs` here,
 * while a child has no such field.
 */
export const subjects = [...categories, ...categories.flatMap(({ childs }) => childs)];

/**
 * An id that isn't found gives an empty string instead of an error, so a mistyped category in a
 * sketch shows up as a blank name.
 */
export const categoryName = (id: number) => findById(subjects, id)?.name ?? '';
