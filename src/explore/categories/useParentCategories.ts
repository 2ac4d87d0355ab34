/*
 * Asks for the categories, drops those with no `childs`, and passes the request on so that callers
 * can show its progress or failure.
 */
import { exploreApi } from '#/core/api/exploreApi';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';

/** The top-level categories that lead somewhere. */
export function useParentCategories() {
  const [categories = [], request] = useAwaited(
    exploreApi.categories(),
    ({ data }) => data,
    hardlyChanges,
  );
  return { categories: categories.filter(({ childs = [] }) => childs.length > 0), request };
}
