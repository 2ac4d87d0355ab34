/*
 * Searches courses, instructors and learning paths, and suggests words to search for. Terms are
 * matched word by word, with case, blanks and half-spaces ignored, so an empty term matches
 * everything. The course search runs its filters first, then the order, then paging, and turns
 * only the courses on the page into cards. Lists of instructors, paths and keywords are built once
 * at load, while what the account owns or likes is read on each call.
 */
import type {
  ExploreSearchQuery,
  FoundInstructor,
  FoundLanding,
} from '../../src/core/api/exploreApi';
import { getFullName } from '../../src/core/getFullName';
import { type CallTable, existing } from '../call';
import { categories } from '../data/categories';
import { coursesOf, profileOf } from '../data/instructorProfiles';
import { instructors } from '../data/instructors';
import { toProductCard } from '../data/productCards';
import { byAge, bySales, isPublished, products, productsIn, typeOf } from '../data/products';
import type { Product } from '../data/records';
import { totalMinutes, totalStudents } from '../data/totals';
import { libraryOf } from '../library';
import { pageOf } from '../paging';

/** What a query holds, as it arrives: texts only. */
type Query = Partial<Record<keyof ExploreSearchQuery, string>>;

/** People leave out half-spaces, or write a blank in their place. */
const plain = (text: string) => text.toLowerCase().replace(/[\u200c\s]/g, '');
/** Whether a text holds every word of the term. */
const hasTerm = (text = '', { term = '' }: Query) =>
  term.split(' ').every((word) => plain(text).includes(plain(word)));

/** Whether a comma list names a value; one that is left out names all. */
const names = (list: string | undefined, values: (string | number)[]) =>
  !list || list.split(',').some((name) => values.map(String).includes(name));

/**
 * Sorts a course into one of four length groups. Each lower bound belongs to the longer group: 59
 * minutes is less than one hour, 60 is already one to three, 180 is three to five, and 300 is more
 * than five.
 */
function lengthOf({ duration }: Product): string {
  const minutes = duration.in_minutes;
  if (minutes < 60) return 'less_than_one_hour';
  if (minutes < 180) return 'one_hour_to_three_hours';
  return minutes < 300 ? 'three_hours_to_five_hours' : 'more_than_five_hours';
}

/** What the search reads of a course. */
const wordsOf = ({ title, ext_title_short, instructors: teachers, categories }: Product) =>
  [
    title,
    ext_title_short,
    ...teachers.map(getFullName),
    ...categories.map(({ name }) => name),
  ].join(' ');

const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);

/**
 * Makes the filter for one query; "owned" holds the ids of the account's courses. A filter missing
 * from the query lets each course through. For "bought", "include" keeps owned courses and another
 * value keeps those not owned; cost and publish_status compare in the same way. The certificate
 * filter differs: whatever text it holds, it asks for a course with a certificate.
 */
const isWanted = (query: Query, owned: number[]) => (product: Product) =>
  hasTerm(wordsOf(product), query) &&
  (!query.bought || owned.includes(product.id) === (query.bought === 'include')) &&
  (!query.cost || (product.price === 0) === (query.cost === 'free')) &&
  (!query.publish_status || isPublished(product) === (query.publish_status === 'published')) &&
  (!query.certificate || Boolean(product.hasCertificate)) &&
  names(query.duration, [lengthOf(product)]) &&
  names(query.type, [typeOf(product)]) &&
  names(query.category_id, idsOf(product.categories)) &&
  names(query.instructor_id, idsOf(product.instructors));

/**
 * The "most_viewed" order goes by jobCount, highest first.
 */
const byViews = (a: Product, b: Product) => b.jobCount - a.jobCount;

/** Those that name the term in their titles come first. */
const byRelevance = (query: Query) => (a: Product, b: Product) =>
  Number(hasTerm(b.title, query)) - Number(hasTerm(a.title, query)) || bySales(a, b);

/**
 * Picks the comparison by the sort name. Without a sort, or with a name that is not in the table,
 * courses are ordered by sales.
 */
const orderOf = (query: Query) =>
  ({ newest: byAge, most_viewed: byViews, relevance: byRelevance(query), most_sold: bySales })[
    query.sort ?? 'most_sold'
  ] ?? bySales;

/**
 * Counted once at load, so a course added to an instructor later would not change product_count.
 */
const foundInstructors: FoundInstructor[] = instructors.map((instructor) => ({
  id: instructor.id,
  full_name: getFullName(instructor),
  degree: instructor.degree,
  profile_picture: instructor.profile_picture,
  product_count: coursesOf(instructor).length,
}));

/** Every subject with courses has a learning path of them. */
const foundLandings: FoundLanding[] = categories
  .flatMap(({ childs }) => childs)
  .flatMap(({ id, name, slug }) => {
    // The best seller comes first, and its picture becomes the picture of the path.
    const courses = productsIn(id).toSorted(bySales);
    // flatMap drops an empty array, so a subject without courses gets no path. Hours further down
    // are rounded to the nearest: 100 minutes count as 2.
    if (courses.length === 0) return [];
    return {
      id,
      slug,
      title: `مسیر یادگیری ${name}`,
      product_count: courses.length,
      total_sales: totalStudents(courses),
      total_time_hour: Math.round(totalMinutes(courses) / 60),
      png_image: courses[0]?.png_featured_image,
    };
  });

const POPULAR_TERMS = ['پایتون', 'زبان انگلیسی', 'هوش مصنوعی', 'اکسل', 'فتوشاپ', 'بورس', 'آیلتس'];

/** What people search for: subjects, short titles and names. */
const keywords = [
  ...categories.flatMap(({ name, childs }) => [name, ...childs.map((child) => child.name)]),
  ...products.map(({ ext_title_short, title }) => ext_title_short ?? title),
  ...instructors.map(getFullName),
];

export const exploreCalls: CallTable = {
  'GET v2/explore/product/search': ({ query, account }) => {
    // Packages are left out of this search before the filters run, so asking for the type
    // "package" finds nothing.
    const found = products
      .filter((product) => typeOf(product) !== 'package')
      .filter(isWanted(query, libraryOf(account).owned))
      .toSorted(orderOf(query));
    // Paging works on the filtered and sorted list, so its page data describes what was found and
    // not the whole catalogue.
    const { items, pages } = pageOf(found, query, 30);
    return { products: items.map((one) => toProductCard(one, account)), pagination: pages };
  },

  'GET v2/explore/instructor/search': ({ query }) => {
    // Only the full name is searched, not the degree.
    const found = foundInstructors.filter(({ full_name }) => hasTerm(full_name, query));
    const { items, pages } = pageOf(found, query, 30);
    return { instructors: items, pagination: pages };
  },

  'GET v1/instructor/:id': ({ params, account }) => {
    // The path may hold an id or a slug. Ids are compared as text because the parameter is text.
    const instructor = instructors.find(
      ({ id, slug }) => String(id) === params.id || slug === params.id,
    );
    return { data: profileOf(existing(instructor, 'مدرس'), account) };
  },

  'GET v2/explore/landing/search': ({ query, account }) => {
    const found = foundLandings.filter(({ title }) => hasTerm(title, query));
    // "newest" just turns the list round, as paths carry no date here; other sorts keep the order
    // of the categories.
    const sorted = query.sort === 'newest' ? found.toReversed() : found;
    const { items, pages } = pageOf(sorted, query, 30);
    // Favorites are added for each call and not stored in foundLandings, which is shared by all
    // accounts.
    const { favorites } = libraryOf(account);
    return {
      landings: items.map((one) => ({ ...one, is_favorite: favorites.includes(one.id) })),
      pagination: pages,
    };
  },

  'GET v1/utils/popular': () => ({
    data: { populars: POPULAR_TERMS.map((title) => ({ title })) },
  }),

  'GET v1/utils/suggest/keywords': ({ query }) => ({
    data: {
      keywords: keywords
        .filter((title) => hasTerm(title, query))
        .slice(0, 6)
        .map((title) => ({ title })),
    },
  }),

  'GET v1/utils/search': ({ query, account }) => {
    // Unlike the course search above, this one reads only the term and keeps packages in.
    const found = products.filter((product) => hasTerm(wordsOf(product), query));
    // Courses with the term in their title come before those that match only by instructor or
    // category; within each group, sales decide. Only the cards are returned, without page data.
    const { items } = pageOf(found.toSorted(byRelevance(query)), query, 30);
    return { data: { results: items.map((product) => toProductCard(product, account)) } };
  },
};
