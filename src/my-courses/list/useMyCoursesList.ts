import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { useRequest } from '#/core/requests/useRequest';

export type MyCoursesQuery = Parameters<typeof userApi.getProducts>[0];

export const MY_COURSES_PAGE_LIMIT = 20;

/** One page of the user's own courses. The former page stays until the next one is there. */
export function useMyCoursesList(query: MyCoursesQuery) {
  const { isLoggedIn } = useAuth();
  const request = useRequest(isLoggedIn ? userApi.getProducts(query) : null, {
    keepPreviousData: true,
  });
  const { data, error, mutate } = request;
  const reply = data?.status ? data : undefined;
  const { total = 0, limit } = reply?.pagination ?? {};

  return {
    products: reply?.data?.products ?? [],
    /** Those of all the user's courses. */
    categories: reply?.data?.categories ?? [],
    loaded: reply !== undefined,
    isLoading: request.isLoading && !error,
    /** Another page is on its way while the former one shows. */
    isPageLoading: reply !== undefined && request.isLoading,
    /** Why there is nothing new to show: no reply came, or the server refused. */
    failure: error ?? (data?.status === false ? data : undefined),
    totalCount: total,
    totalPages: Math.ceil(total / (Number(limit) || MY_COURSES_PAGE_LIMIT)),
    reload: () => void mutate(undefined, { revalidate: true }),
  };
}
