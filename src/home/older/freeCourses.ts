import type { ProductCard } from '#/core/records/ProductCard';

const PLACES = 10;

/** Most-rated and newest in turn, the most-rated first; a list that has ended loses its turns. */
export function interleave(mostRated: ProductCard[], newest: ProductCard[]): ProductCard[] {
  const courses = new Map<number, ProductCard>();
  for (let place = 0; place < PLACES; place += 1) {
    const course = (place % 2 === 0 ? mostRated : newest)[Math.floor(place / 2)];
    if (course && !courses.has(course.id)) courses.set(course.id, course);
  }
  return [...courses.values()];
}
