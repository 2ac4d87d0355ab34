/*
 * Describes a landing and the GET requests that read it, its courses and its related landings.
 * Each request is built from the slug and handed back for the caller's request hook to deal with.
 */
import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { ProductCard } from '#/core/records/ProductCard';
import type { ProductPictures } from '#/core/records/ProductPictures';
import type { FaqItem } from '#/widgets/older-kit/DropDownRow';

/** A curated way through a subject. */
export interface Landing extends Pick<ProductPictures, 'png_image' | 'svg_image'> {
  id: number;
  slug?: string;
  /** "howToLearnMiddle" groups other paths in place of courses. */
  type: string;
  title?: string;
  /**
   * Exactly 0 makes `useHowToLearn` treat the landing as one that leads to others; a missing count
   * doesn't.
   */
  count_product?: number;
  total_time_hour?: number;
  count_student?: number;
  /** What `count_student` is called on related paths. */
  count_students?: number;
  /** HTML. */
  content?: string;
  faqs?: FaqItem[];
}

interface CoursePage {
  limit: number;
  /**
   * Counted from 1, as `useLandingCourses` starts there and subtracts one to number the rows.
   */
  page: number;
}

export const howToLearnApi = {
  singleHowToLearn: (slug: string) =>
    http.get<{ data: Landing }>({ url: path`v1/landings/${slug}` }),
  // Its reply holds `products` at the top, not under `data` like the other two.
  singleHowToLearnProduct: (slug: string, params: CoursePage) =>
    http.get<{ products: ProductCard[] }>({ url: path`v2/landings/${slug}/products`, params }),
  singleHowToLearnRelated: (slug: string) =>
    http.get<{ data: Landing[] }>({ url: path`v1/landings/${slug}/relatedLandings` }),
};
