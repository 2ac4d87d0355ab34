import { useCategorySegment } from '#/catalogue/sections/useCategorySegment';
import { exploreApi } from '#/core/api/exploreApi';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { useSubjectSection } from './useSubjectSection';

interface TreeSection {
  persistKey: string;
  parentId: number;
  /** How many of the parent's children get a tab. */
  count: number;
}

/** A subject whose parts the platform's tree names; none when it lacks the category. */
export function useTreeSection({ persistKey, parentId, count }: TreeSection) {
  const [tree, { isLoading }] = useAwaited(
    exploreApi.categories(),
    ({ data }) => data,
    hardlyChanges,
  );
  const parent = tree?.find(({ id }) => id === parentId);
  const { segment, chosenId, chosenCategory } = useCategorySegment(
    persistKey,
    parent?.childs?.slice(0, count) ?? [],
  );
  const section = useSubjectSection({
    segment,
    categoryParams: { category_id: chosenId ?? parentId },
    selectedExploreCategory: chosenId === undefined ? parent : chosenCategory,
  });
  return { ...section, isLoading: isLoading || section.isLoading };
}
