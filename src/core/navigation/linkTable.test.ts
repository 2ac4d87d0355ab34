/*
 * Checks which pages have an address: a slash within a slug becomes %2F, while a query or a page
 * without a path gives undefined.
 */
import { findAddress } from './linkTable';
import type { Destination } from './useAppNavigation';

test.each<[Destination, string | undefined]>([
  [['ProductInfo', { productId: 7 }], '/courses/7'],
  [
    ['HowToLearn', { slug: 'طراحی/وب' }],
    '/how-to-learn/%D8%B7%D8%B1%D8%A7%D8%AD%DB%8C%2F%D9%88%D8%A8',
  ],
  [['Explore', { showSearch: true }], undefined],
  [['Instructor', { instructorId: '3' }], undefined],
])('the address of %j', (page, address) => {
  expect(findAddress(page)).toBe(address);
});
