import type { Course } from '#/core/records/Course';
import type { LessonQuality } from './OfflineSettings';

/** A course with lessons on the device. */
export interface OfflineProduct {
  /** As the server last sent it; `withLocalLinks` points its lessons at their files. */
  product: Course;
  /** The lessons' files, by lesson id. What is listed here is downloaded, and nothing else is. */
  lessons: Record<string, { src: { uri: string; quality: LessonQuality } }>;
  /** The file of its cover, and the address that it came from. */
  cover?: { uri: string; url: string };
}
