/*
 * Holds the sample festivals and promotion pages, and tells what the learning festival takes off a
 * course. One constant feeds both that offer and the festival's own entry, so percentage, end and
 * course list agree in both places. Festivals and promotions are found by their key.
 */
import type { Festival, FestivalCategory } from '../../src/campaigns/festival/festivalApi';
import type { PromotionMedia, PromotionSection } from '../../src/campaigns/promotion/promotionApi';
import { dateText } from '../dateText';
import type { CourseSketch } from './CourseSketch';

interface StoredFestival {
  festival: Festival;
  categories: FestivalCategory[];
  /** By id. */
  courses: number[];
}

/**
 * Change the festival here and not in festivals, which reads its percentage, hours and courses
 * from this object.
 */
const LEARNING_FESTIVAL = {
  percent: 30,
  hoursLeft: 52.3,
  courses: [
    ...[1001, 1002, 1005, 1006, 1007, 1009, 1010, 1012, 1013],
    ...[1014, 1016, 1017, 1018],
    ...[1021, 1022, 1023, 1024, 1025, 1026, 1027, 1028],
  ],
};

/** What the festival promises for a course, wherever its price is told. */
export function festivalOfferOf({ id, price = 0 }: CourseSketch): CourseSketch['campaign'] {
  const { percent, hoursLeft, courses } = LEARNING_FESTIVAL;
  // A course outside the festival has no offer at all, which differs from an offer of 0 percent.
  if (!courses.includes(id)) return undefined;
  // A course of 200,000 becomes 200,000 × 70 / 100 = 140,000. The result is not rounded, and a
  // course without a price stays at 0.
  return { percent, hoursLeft, price: (price * (100 - percent)) / 100 };
}

const CATEGORIES: FestivalCategory[] = [
  { id: 1049, name: 'برنامه‌نویسی', slug: 'programming', svg_image: '/files/signs/code.svg' },
  { id: 333221, name: 'هوش مصنوعی', slug: 'ai', svg_image: '/files/signs/brain.svg' },
  { id: 235656, name: 'زبان‌های خارجی', slug: 'languages', svg_image: '/files/signs/language.svg' },
];

/**
 * Shared by two festivals; wonder wraps it in a white-coloured block.
 */
const FOOTER =
  '<p>تخفیف‌های جشنواره در سبد خرید خودبه‌خود حساب می‌شوند.</p><p>پرسشی دارید؟ <a href="/social-networks">با ما تماس بگیرید</a>.</p>';

/**
 * Partial makes a lookup by an unknown key come out as possibly undefined, so callers have to
 * handle it. The end dates are computed once, when the module loads, from hours ahead: 24 * 12 is
 * twelve days on, and the negative one lies ninety days back, which gives a festival that is over.
 * The one with all products included leaves its course list empty.
 */
export const festivals: Partial<Record<string, StoredFestival>> = {
  'learning-festival': {
    festival: {
      title: 'جشنواره یادگیری',
      type: 'discount',
      discount_text: LEARNING_FESTIVAL.percent,
      footer_description: FOOTER,
      is_all_products_included: false,
      time_period: { expire_at: dateText(LEARNING_FESTIVAL.hoursLeft) },
    },
    categories: CATEGORIES,
    courses: LEARNING_FESTIVAL.courses,
  },
  wonder: {
    festival: {
      title: 'شگفتی زمستان',
      type: 'wonder',
      discount_text: 199,
      special_text: 500,
      footer_description: `<div style="color: #ffffff">${FOOTER}</div>`,
      is_all_products_included: true,
      time_period: { expire_at: dateText(24 * 12) },
    },
    categories: [],
    courses: [],
  },
  'last-summer': {
    festival: {
      title: 'جشنواره تابستان',
      type: 'discount',
      discount_text: 20,
      is_all_products_included: false,
      time_period: { expire_at: dateText(-24 * 90) },
    },
    categories: CATEGORIES,
    courses: [1003, 1008, 1015],
  },
};

/**
 * The id serves twice, as the picture's own id and in its address, so a section should not use the
 * same number twice.
 */
const picture = (id: number, link: string): PromotionMedia => ({
  id,
  url_png: `/files/banners/${id}`,
  link,
});

/**
 * Adds to a section the category that its courses come from; the image sections below leave it out
 * and bring their medias instead.
 */
interface StoredSection extends PromotionSection {
  /** Whose courses it shows. */
  category?: number;
}

/**
 * Sections are written in page order, products and pictures in turn. Both product sections use ids
 * that also occur in CATEGORIES, and the more_link of the first repeats its category id, so the
 * two must change together.
 */
export const promotions: Partial<
  Record<string, { images: { image_small: string }; sections: StoredSection[] }>
> = {
  winter: {
    images: { image_small: '/files/banners/2' },
    sections: [
      {
        type: 'product',
        title: 'برنامه‌نویسی با تخفیف جشنواره',
        category: 1049,
        has_more: true,
        more_link: 'https://sorvenda.org/explore/?category_id=1049&sort=most_sold',
        has_festival: true,
        festival_color: '#861055',
      },
      {
        type: 'image',
        medias: [
          picture(1, 'https://sorvenda.org/courses/1001'),
          picture(3, 'https://sorvenda.org/explore/?cost=free'),
          picture(4, 'https://sorvenda.org/blog'),
        ],
      },
      { type: 'product', title: 'زبان‌های خارجی', category: 235656, has_more: false },
      {
        type: 'image',
        medias: [
          picture(4, 'https://sorvenda.org/courses/1002'),
          picture(1, 'https://sorvenda.org/explore/?sort=newest'),
        ],
      },
    ],
  },
};
