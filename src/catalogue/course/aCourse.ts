import type { Course, CourseUser } from '#/core/records/Course';
import type { Product } from '#/core/records/Product';

/** A paid, published course for tests, with what a test is about. */
export const aCourse = (product: Partial<Product> = {}, user: CourseUser = {}): Course => ({
  product: {
    id: 7,
    title: 'پایتون',
    status: 'published',
    price: 1_500_000,
    rating: { rate: 0, total: 0 },
    instructors: [],
    ...product,
  },
  user,
});
