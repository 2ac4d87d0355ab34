import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { usePagedRequest } from '#/core/requests/usePagedRequest';

export type MyCoursesQuery = Parameters<typeof userApi.getProducts>[0];

export const MY_COURSES_PAGE_LIMIT = 20;

/** One page of the user's own courses. */
export function useMyCoursesList(query: MyCoursesQuery, turnTo: (page: number) => void) {
  const { isLoggedIn } = useAuth();
  const { reply, ...list } = usePagedRequest(
    query,
    isLoggedIn ? userApi.getProducts(query) : null,
    turnTo,
  );
  const { products = [], categories = [] } = reply?.data ?? {};
  /** The categories are those of all the user's courses. */
  return { ...list, products, categories };
}
