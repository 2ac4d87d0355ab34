/*
 * Gathers courses and podcasts into one list, gives each a default campaign and indexes them by
 * id.
 */
import type { CourseSketch } from './CourseSketch';
import { festivalOfferOf } from './campaigns';
import { artCourses } from './courses/arts';
import { businessCourses } from './courses/business';
import { dataCourses } from './courses/data';
import { engineeringCourses } from './courses/engineering';
import { languageCourses } from './courses/languages';
import { otherCourses } from './courses/others';
import { podcasts } from './courses/podcasts';
import { programmingCourses } from './courses/programming';

/**
 * The spread comes after campaign, so a sketch that sets its own keeps it.
 */
export const sketches: CourseSketch[] = [
  ...programmingCourses,
  ...dataCourses,
  ...languageCourses,
  ...engineeringCourses,
  ...businessCourses,
  ...artCourses,
  ...otherCourses,
  ...podcasts,
].map((sketch) => ({ campaign: festivalOfferOf(sketch), ...sketch }));

/**
 * If an id is repeated, the later sketch is found, though both stay in the list.
 */
const sketchesById = new Map(sketches.map((sketch) => [sketch.id, sketch]));

export const findSketch = (id: number) => sketchesById.get(id);
