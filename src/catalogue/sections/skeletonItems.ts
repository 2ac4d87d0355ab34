/** Stands in a strip until the courses are there. */
export interface SkeletonItem {
  id: string;
  isSkeleton: true;
}

export const SKELETON_ITEMS: readonly SkeletonItem[] = [0, 1, 2, 3].map((index) => ({
  id: `skeleton-${index}`,
  isSkeleton: true,
}));
