/*
 * Holds two fixed lists of university majors: the full one and a shorter one for Home. Each entry
 * is built by the same small helper and pairs a title with a drawing and the slug of a study
 * program. The short list is written out on its own, not picked from the full one, so a changed
 * slug or drawing has to be changed in both.
 */
import type { LineDrawingName } from '#/assets/lineDrawings';

/**
 * The slug is what UniversityMajorCard passes on to the Program page.
 */
export interface UniversityMajor {
  /**
   * Written out in Persian here, not looked up through t. UniversityMajorsGrid uses it as the key,
   * so it may occur only once in a list.
   */
  title: string;
  /**
   * May repeat: 'factory' stands for both industrial engineering and industrial management.
   */
  drawing: LineDrawingName;
  /** Of its study program; several majors share a category. */
  slug: string;
}

/**
 * The title and the slug are both plain strings, so the type checker wouldn't notice if the two
 * were swapped; only the drawing between them is checked against known names.
 */
const major = (title: string, drawing: LineDrawingName, slug: string): UniversityMajor => ({
  title,
  drawing,
  slug,
});

/**
 * The order and the titles are this list's own: the major with the slug
 * 'mathematics-and-applications' has a longer title in the list for Home.
 */
export const UNIVERSITY_MAJORS: readonly UniversityMajor[] = [
  major('مهندسی کامپیوتر', 'processor', 'computer-engineering'),
  major('مهندسی برق', 'bolt', 'electrical-engineering'),
  major('مهندسی صنایع', 'factory', 'industrial-engineering'),
  major('مهندسی پزشکی', 'dna', 'biomedical-engineering'),
  major('مهندسی مکانیک', 'gear', 'mechanical-engineering'),
  major('مهندسی عمران', 'crane', 'civil-engineering'),
  major('مهندسی هوافضا', 'planet', 'aerospace-engineering'),
  major('مهندسی شیمی', 'testTube', 'chemical-engineering'),
  major('مهندسی نفت', 'barrel', 'petroleum-engineering'),
  major('مهندسی کشاورزی', 'leaf', 'agricultural-engineering'),
  major('آمار', 'bars', 'statistics'),
  major('علوم کامپیوتر', 'shapes', 'computer-science'),
  major('ریاضیات', 'calculation', 'mathematics-and-applications'),
  major('متالورژی و مواد', 'layers', 'metallurgical-and-materials-engineering'),
  major('شیمی', 'flask', 'chemistry'),
  major('مهندسی پلیمر', 'hexagons', 'polymer-engineering'),
  major('مهندسی معدن', 'pickaxe', 'mining-and-earth-sciences-engineering'),
  major('مدیریت صنعتی', 'factory', 'industrial-management'),
  major('مدیریت بازرگانی', 'briefcase', 'business-management'),
  major('حسابداری', 'calculator', 'accounting'),
  major('مهندسی معماری', 'compass', 'architecture-engineering'),
  major('صنایع غذایی', 'soup', 'food-science-and-engineering'),
  major('مدیریت دولتی', 'columns', 'public-administration'),
  major('فیزیک', 'atom', 'physics'),
  major('مدیریت کسب و کار', 'business', 'commerce-management'),
  major('اقتصاد', 'coins', 'economics'),
  major('روانشناسی', 'mind', 'psychology'),
  major('زمین شناسی', 'mountain', 'geology'),
  major('منابع طبیعی', 'trees', 'natural-resources-engineering'),
  major('مهندسی شهرسازی', 'town', 'urban-planning'),
];

/** Those that Home shows. */
export const HOME_UNIVERSITY_MAJORS: readonly UniversityMajor[] = [
  major('مهندسی کامپیوتر', 'processor', 'computer-engineering'),
  major('مهندسی برق', 'bolt', 'electrical-engineering'),
  major('مهندسی پزشکی', 'dna', 'biomedical-engineering'),
  major('علوم کامپیوتر', 'shapes', 'computer-science'),
  major('آمار', 'bars', 'statistics'),
  major('مهندسی صنایع', 'factory', 'industrial-engineering'),
  major('ریاضیات و کاربردها', 'calculation', 'mathematics-and-applications'),
  major('مهندسی مکانیک', 'gear', 'mechanical-engineering'),
];
