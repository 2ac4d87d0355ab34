/**
 * The wanted page of a list, with the paging block of most lists and, as `pages`, the one of those
 * whose pages are counted.
 */
export function pageOf<T>(list: T[], query: Record<string, string>, usualSize = 10) {
  const limit = Number(query.limit ?? query.count ?? usualSize);
  const end = Number(query.page ?? 1) * limit;
  return {
    items: list.slice(end - limit, end),
    pagination: { total: list.length, limit, load_more: end < list.length },
    pages: { total_items: list.length, total_pages: Math.ceil(list.length / limit) },
  };
}
