/*
 * Sums students and minutes over a list of courses; an empty list gives 0.
 */
import type { Product } from './records';

export const totalStudents = (courses: Product[]) =>
  courses.reduce((sum, { sold_count }) => sum + sold_count, 0);
export const totalMinutes = (courses: Product[]) =>
  courses.reduce((sum, { duration }) => sum + duration.in_minutes, 0);
