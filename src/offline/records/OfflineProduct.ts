import type { Course } from '#/core/records/Course';
import type { LessonQuality } from './OfflineSettings';

export interface StoredLesson {
  src: {
    /** The lesson's file. */
    uri: string;
    quality: LessonQuality;
  };
}

/** A course with lessons on the device. */
export interface OfflineProduct {
  /** As the server last sent it; `withLocalLinks` points its lessons at their files. */
  product: Course;
  /** By lesson id. What is listed here is downloaded, and nothing else is. */
  lessons: Record<string, StoredLesson>;
  /** The file of its cover, and the address that it came from. */
  cover?: { uri: string; url: string };
}
