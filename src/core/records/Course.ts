import type { CourseChapter } from './CourseChapter';
import type { FreeLesson } from './FreeLesson';
import type { Product } from './Product';

/** What the visitor has of a course. */
export interface CourseUser {
  is_buy?: boolean;
  is_favorite?: boolean;
  is_notify_on_publish?: boolean;
  /** Percent of the course watched. */
  watch_times?: { total?: number };
  /** The user's own rating. */
  rating?: { rate?: number };
}

/** Everything about one course: what course screens hand each other and a download keeps. */
export interface Course {
  product: Product;
  user: CourseUser;
  /** The chapters of an owned course. */
  original_lessons?: CourseChapter[];
  /** The single video of a free one. */
  lessons?: FreeLesson[];
}

type CourseReply = Partial<Course> & { status?: boolean };

/**
 * The course of a product-detail reply, whose fields stand beside `status`. The reply itself is
 * handed out, so that a cached one keeps its identity; null when it describes no course.
 */
export const courseOfReply = <Reply extends CourseReply>(reply: Reply | undefined) =>
  reply?.status !== false && reply?.product && reply.user ? (reply as Reply & Course) : null;
