/** What goes round: of two banners the other one must stand on both sides. */
export const pagesOf = <Banner>(banners: readonly Banner[]): readonly Banner[] =>
  banners.length === 2 ? [...banners, ...banners] : banners;

/** How far a page stands from the front, by the shorter way round. */
export function distanceOf(page: number, progress: number, pageCount: number): number {
  'worklet';
  const distance = page - progress;
  return distance - pageCount * Math.round(distance / pageCount);
}

/** How far the neighbours are pulled in behind the page in front. */
export function neighbourOffset(width: number): number {
  if (width < 360) return 44;
  if (width < 380) return 50;
  return width < 410 ? 58 : 66;
}
