/** A page's number, or a gap in which pages are left out. */
export type PageItem = number | 'ellipsis-left' | 'ellipsis-right';

const pages = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index);

/**
 * What a page selector lists: every page up to `maxVisiblePages` of them, otherwise the first, the
 * last and a window around the current one. Near the end the window holds one page more than near
 * the start.
 */
export function pageItems(
  currentPage: number,
  totalPages: number,
  maxVisiblePages = 5,
): PageItem[] {
  if (totalPages <= maxVisiblePages) return pages(1, totalPages);

  const width = Math.max(3, maxVisiblePages - 2);
  const half = Math.floor(width / 2);
  const isNearStart = currentPage <= half + 1;
  const isNearEnd = currentPage >= totalPages - half;
  const start = Math.max(2, isNearEnd ? totalPages - width : currentPage - half);
  const end = Math.min(totalPages - 1, isNearStart ? width : currentPage + half);

  return [
    1,
    ...(start > 2 ? (['ellipsis-left'] as const) : []),
    ...pages(start, end),
    ...(end < totalPages - 1 ? (['ellipsis-right'] as const) : []),
    totalPages,
  ];
}
