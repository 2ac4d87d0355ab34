import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { ProductCard } from '#/core/records/ProductCard';

/** What an instructor's page tells. Texts named as HTML are that, the others are plain. */
export interface InstructorProfile {
  id: number;
  name?: string;
  photo?: string;
  instructor_degree?: string;
  instructor_grade?: string;
  instructor_field?: string;
  /** HTML. */
  content?: string;
  /** HTML. */
  instructor_research_fields?: string;
  instructor_educational_background?: { degree?: string; university?: string }[];

  total_count?: number;
  total_students?: number;
  /** In minutes. */
  total_duration?: number;
  /** To be read with the word for thousands or millions that follows it. */
  total_study_time?: number;
  total_study_time_multiplier?: string;
  /** Of usual teaching, for as many students. */
  years?: number;

  products?: ProductCard[];
  seo?: { bread_crumb?: string };
}

export const instructorApi = {
  /** By id or slug. */
  detail: (instructorId: string) =>
    http.get<{ data: InstructorProfile }>({ url: path`v1/instructor/${instructorId}` }),
};
