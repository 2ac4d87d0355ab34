import { useProductSectionParentCategories } from '#/catalogue/sections/useProductSectionParentCategories';
import { exploreApi } from '#/core/api/exploreApi';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';

interface TreeCategories {
  persistKey: string;
  parentId: number;
  /** How many of the parent's children get a tab. */
  count: number;
}

/** Tabs for one category's parts as the platform's tree has them; none when it lacks the category. */
export function useTreeCategories({ persistKey, parentId, count }: TreeCategories) {
  const [tree, { isLoading }] = useAwaited(
    exploreApi.categories(),
    ({ data }) => data,
    hardlyChanges,
  );
  const parent = tree?.find(({ id }) => id === parentId);
  const subcategories = parent?.childs?.slice(0, count) ?? [];

  const { segment, categoryParams } = useProductSectionParentCategories({
    persistKey,
    parent: { id: parentId, name: parent?.name ?? '' },
    subcategories,
  });
  return {
    segment,
    categoryParams,
    selectedExploreCategory: [parent, ...subcategories].find(
      (category) => category?.id === categoryParams.category_id,
    ),
    isLoading,
  };
}
