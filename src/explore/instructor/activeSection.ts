/** How far below the top edge a section stands once its tab has been pressed. */
export const SECTION_SCROLL_OFFSET = 45;

/**
 * The tab that belongs to a place on the page: the first section whose top has not gone by, else the
 * last tab. Screens round the places that they scroll to.
 */
export function activeSection(tops: readonly number[], offset: number, lastTab: number): number {
  const section = tops.findIndex((top) => offset + SECTION_SCROLL_OFFSET <= top + 1);
  return section < 0 ? lastTab : section;
}
