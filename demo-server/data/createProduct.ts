/*
 * Turns a sketch and its finished chapters into the full product record that the rest of the demo
 * data works with. Lengths and lesson counts are measured from the chapters, names of categories
 * and instructors are looked up, and other figures are calculated from the id or the number of
 * students, so they stay the same between runs. The small helpers below each build one part:
 * prerequisites, description, sale. The chapters must be complete before the call, because nothing
 * is counted again later.
 */
import type { SaleCampaign } from '../../src/core/records/SaleCampaign';
import { dateText } from '../dateText';
import type { CourseSketch } from './CourseSketch';
import { categoryName } from './categories';
import { createPreview, lessonsOf, minutesOf } from './courseContents';
import { film } from './film';
import { findInstructor } from './instructors';
import type { CourseChapter, Product } from './records';
import { findSketch } from './sketches';

export function createProduct(sketch: CourseSketch, chapters: CourseChapter[]): Product {
  const minutes = minutesOf(chapters);
  const lessons = lessonsOf(chapters);
  const { published } = sketch;
  // A sketch without `published` is a planned course: no students and no rating, and further down
  // no date, preview chapters or cover video.
  const { students, rate } = published ?? { students: 0, rate: 0 };
  // Stricter than `attributeTypeOf`: a package or a webinar is called a course there, yet gets no
  // certificate, exams or exercises here.
  const isCourse = !sketch.type;
  // `details` is spread last, so a sketch can override any field worked out above it. Sketches of
  // type "exam" or "text" have no lessons, so their `lessons_count` falls back to the number of
  // steps. A length of 95 minutes becomes 1 hour and 35 minutes, and 2 when rounded.
  return {
    id: sketch.id,
    sku: `sv${sketch.id}`,
    slug: sketch.slug,
    title: sketch.title,
    ext_title_short: sketch.shortTitle,
    attribute_type: attributeTypeOf(sketch),
    status: published ? 'published' : 'unpublished',
    progress_status: published ? 'published' : 'planning',
    published_at: published && dateText(-24 * published.daysAgo),
    price: sketch.price ?? 0,
    sorv_festival: saleOf(sketch),
    has_auxiliary_product: false,
    rating: { rate, total: Math.round(students / 14) },
    sold_count: students,
    lessons_count: lessons.length || chapters.flatMap(({ steps }) => steps).length,
    examCount: isCourse ? sketch.chapters.length * 8 : 0,
    jobCount: isCourse ? 120 + ((sketch.id * 37) % 1400) : 0,
    practiceCount: isCourse ? lessons.length * 2 : 0,
    hasCertificate: isCourse,
    duration: {
      hours: Math.floor(minutes / 60),
      minutes: minutes % 60,
      in_minutes: minutes,
      rounded_in_hour: Math.round(minutes / 60),
    },
    instructors: sketch.instructors.map(findInstructor),
    categories: sketch.categories.map((id) => ({ id, name: categoryName(id) })),
    description_data: { description: describe(sketch) },
    klo: sketch.objectives.map((objective, index) => ({
      id: sketch.id * 100 + index,
      objective: `<p>${objective}</p>`,
      priority: index + 1,
    })),
    product_prerequisites: prerequisitesOf(sketch),
    preview: {
      show_demo: false,
      collections: published ? createPreview(chapters) : [],
      description_list: `<ul>${sketch.objectives.map((one) => `<li>${one}</li>`).join('')}</ul>`,
    },
    course_content: { has_pdf: true, has_file: isCourse, has_reference: false },
    download_links: {
      note_download: { url: '/files/lesson-notes.pdf', size: '۲۱ کیلوبایت' },
      file_download: isCourse ? { url: '/files/exercises.zip', size: '۱ کیلوبایت' } : undefined,
    },
    supplementary_content_counts: {
      summary: isCourse ? 1 : 0,
      glossary: isCourse ? 1 : 0,
      related_jobs: isCourse ? 1 : 0,
      transcript: lessons.length,
    },
    cover_video: published && { '480': film.online_link_480, '720': film.online_link },
    png_featured_image: coverOf(sketch.id),
    ...sketch.details,
  };
}

const coverOf = (id: number) => `/files/covers/${id}`;

/**
 * Software has no id of its own and is numbered from 1 within the course, so an entry is
 * identified by `type` and `id` together.
 */
const prerequisitesOf = ({ prerequisites = [], software = [] }: CourseSketch) => [
  ...prerequisites.map((id) => ({
    id,
    type: 'course' as const,
    title: findSketch(id)?.title ?? '',
    png_featured_image: coverOf(id),
  })),
  ...software.map((title, index) => ({ id: index + 1, type: 'software' as const, title })),
];

const attributeTypeOf = ({ type }: CourseSketch) =>
  !type || type === 'package' || type === 'webinar' ? 'course' : type;

const describe = ({ about, objectives }: CourseSketch) =>
  [
    ...about.map((paragraph) => `<p>${paragraph}</p>`),
    '<h3>این دوره برای چه کسانی است؟</h3>',
    '<p>برای هر کسی که می‌خواهد با تمرین یاد بگیرد و نتیجه کارش را ببیند. در پایان می‌توانید:</p>',
    `<ul>${objectives.map((objective) => `<li>${objective}</li>`).join('')}</ul>`,
  ].join('');

/** The sale that a course is in: a campaign, or an ordinary discount for the rest of the month. */
function saleOf({
  price = 0,
  priceAfterDiscount,
  campaign,
}: CourseSketch): SaleCampaign | undefined {
  // The price of a campaign wins over an ordinary discount. The next line tests for undefined and
  // not for falsy, so that a price of 0 still counts as a sale.
  const total_price = campaign?.price ?? priceAfterDiscount;
  if (total_price === undefined) return undefined;
  // From 200,000 down to 150,000 gives 25. A campaign may leave its percent out; the sale is then
  // stated as an amount, the difference of the two prices.
  const percent = campaign ? campaign.percent : Math.round((1 - total_price / price) * 100);
  return {
    expire_time: dateText(campaign?.hoursLeft ?? 24 * 20),
    total_price,
    is_percent: percent !== undefined,
    discount_value: percent ?? price - total_price,
  };
}
