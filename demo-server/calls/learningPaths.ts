/*
 * Describes learning paths and lists their courses. A path isn't stored: it is worked out from a
 * subject, found by its slug, and the courses in that subject, so totals and picture follow from
 * the same list that the products call pages through. Related paths come from the category the
 * subject belongs to. A separate call lists courses under categories for a study program.
 */
import type { Landing } from '../../src/learning-paths/path/howToLearnApi';
import { type CallTable, existing } from '../call';
import { categories, subjects } from '../data/categories';
import { toProductCard } from '../data/productCards';
import { isPublished, products, productsIn } from '../data/products';
import { totalMinutes, totalStudents } from '../data/totals';
import { pageOf } from '../paging';

const QUESTIONS = [
  {
    question: 'از کجا شروع کنم؟',
    answer: 'از آموزش شماره ۱. ترتیب آموزش‌ها طوری است که هر کدام پیش‌نیاز بعدی را درس می‌دهد.',
  },
  {
    question: 'باید همه آموزش‌ها را ببینم؟',
    answer: 'نه. اگر موضوعی را بلدید، سراغ آموزش بعدی بروید.',
  },
];

/** "programming" and the like group the paths of their parts. */
const findSubject = (wanted?: string) => {
  // The slug must match exactly. Parent categories and their parts are both looked up here, which
  // is why callers later have to tell them apart.
  const subject = subjects.find(({ slug }) => slug === wanted);
  return existing(subject, 'مسیر یادگیری');
};

/** A long path goes on with what else is taught. */
const coursesOf = (slug?: string) => {
  const { id } = findSubject(slug);
  const own = productsIn(id);
  // Courses of the path itself are left out, so none appears twice when the two lists are joined.
  const others = products.filter((one) => isPublished(one) && !own.includes(one));
  // Only this one path is lengthened, to at most 47 courses with its own in front; the others hold
  // just their own, which may be none.
  return slug === 'python-programming' ? [...own, ...others].slice(0, 47) : own;
};

/**
 * Works out the landing page of a subject. It goes back through its slug to get the courses, so a
 * subject passed in must also be found by findSubject. Minutes are totalled before rounding to
 * hours, which keeps the error to half an hour for the whole path. A path without courses has no
 * picture.
 */
const toLanding = ({ id, name, slug }: ReturnType<typeof findSubject>): Landing => {
  const courses = coursesOf(slug);
  const students = totalStudents(courses);
  return {
    id,
    slug,
    type: 'howToLearn',
    title: `مسیر یادگیری ${name}`,
    count_product: courses.length,
    total_time_hour: Math.round(totalMinutes(courses) / 60),
    count_student: students,
    count_students: students,
    content: `<p>در این مسیر ${name} را از پایه یاد می‌گیرید؛ قدم به قدم، با تمرین و پروژه. هر آموزش جای قبلی را می‌گیرد و ادامه می‌دهد، تا روزی که بتوانید خودتان بسازید.</p><p>اگر تازه شروع کرده‌اید، عجله نکنید: روزی نیم ساعت کافی است.</p>`,
    faqs: QUESTIONS,
    png_image: courses[0]?.png_featured_image,
  };
};

export const learningPathCalls: CallTable = {
  'GET v1/landings/:slug': ({ params }) => {
    const subject = findSubject(params.slug);
    // Only a parent category has "childs", so having that field decides the type. It is set after
    // the spread, because toLanding always says "howToLearn".
    const isParent = 'childs' in subject;
    return {
      data: { ...toLanding(subject), type: isParent ? 'howToLearnMiddle' : 'howToLearn' },
    };
  },

  'GET v2/landings/:slug/products': ({ params, query, account }) => {
    const { items, pages } = pageOf(coursesOf(params.slug), query, 20);
    return { products: items.map((one) => toProductCard(one, account)), pagination: pages };
  },

  'GET v1/landings/:slug/relatedLandings': ({ params }) => {
    const subject = findSubject(params.slug);
    // Finds the category that either is the subject or has it among its parts.
    const family = categories.find(
      ({ id, childs }) => id === subject.id || childs.some((child) => child.id === subject.id),
    );
    // For a part this leaves its siblings. For a parent nothing is dropped, as its id is not among
    // its own parts, so its parts are what is offered. No family gives an empty list.
    const others = (family?.childs ?? []).filter(({ id }) => id !== subject.id);
    // Cut to five before mapping, so the course totals are not worked out for paths that are not
    // shown.
    return { data: others.slice(0, 5).map(toLanding) };
  },

  'GET v1/programs/:slug': ({ params }) => {
    // This slug shows a program that has no courses yet; every other slug gets the same sample
    // program of up to six categories with up to five parts each.
    if (params.slug === 'empty') return { data: { name: 'رشته تازه', categories: [] } };
    return {
      data: {
        name: 'آموزش‌های رشته شما',
        categories: categories.slice(0, 6).map(({ id, name, childs }) => ({
          id,
          name,
          subCategories: childs.slice(0, 5).map((child) => ({
            id: child.id,
            title: child.name,
            products: productsIn(child.id).map((product) => ({
              id: product.id,
              name: product.title,
              photoUrl: product.png_featured_image,
            })),
          })),
        })),
      },
    };
  },
};
