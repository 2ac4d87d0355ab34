import type { PaginationInfo } from './PaginationInfo';

/** How long a numbered list is, in whichever fields its reply tells it. */
export function countPages(reply: { pagination?: PaginationInfo } | undefined, pageSize: number) {
  const { total, total_items, total_pages, limit } = reply?.pagination ?? {};
  const totalCount = total ?? total_items ?? 0;
  return {
    totalCount,
    totalPages: total_pages ?? Math.ceil(totalCount / (Number(limit) || pageSize)),
  };
}
