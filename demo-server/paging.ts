/** The wanted page of a list, with the paging block of v1 lists. */
export function pageOf<T>(list: T[], query: Record<string, string>) {
  const limit = Number(query.limit ?? 10);
  const end = Number(query.page ?? 1) * limit;
  return {
    items: list.slice(end - limit, end),
    pagination: { total: list.length, limit, load_more: end < list.length },
  };
}
