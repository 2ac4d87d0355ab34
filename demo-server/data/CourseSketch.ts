import type { AttributeType } from '../../src/core/records/Product';
import type { Product } from './records';

/** What is written by hand of a sample course; `createProduct` makes the rest from it. */
export interface CourseSketch {
  id: number;
  slug: string;
  title: string;
  /** For its card and its cover. */
  shortTitle: string;
  /** The sign on its cover, by its name in the Tabler icons. */
  icon: string;
  /** The closest category first. */
  categories: number[];
  instructors: string[];
  /** In toman; free without it. */
  price?: number;
  priceAfterDiscount?: number;
  /** A sale that ends; without a percentage it is told in words. */
  campaign?: { price: number; percent?: number; hoursLeft: number };
  /** Without it the course is not published yet. The rate is the average rating. */
  published?: { daysAgo: number; students: number; rate: number };
  /** Paragraphs. */
  about: string[];
  objectives: string[];
  /** "Chapter: lesson | lesson | lesson" */
  chapters: string[];
  /** Courses to take before, by id. */
  prerequisites?: number[];
  software?: string[];
  /** Courses to go on with, by id; without them, those of the same category. */
  related?: number[];
  /** What lists call it, when it is no ordinary course. */
  type?: Exclude<AttributeType, 'course'> | 'package' | 'webinar';
  /** What only this course has. */
  details?: Partial<Product>;
}
