import { useProductSectionParentCategories } from '#/catalogue/sections/useProductSectionParentCategories';
import { exploreApi } from '#/core/api/exploreApi';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';

interface TreeCategories {
  persistKey: string;
  parentId: number;
  /** How many of the parent's children get a tab. */
  count: number;
}

/** Tabs for one category's parts as the platform's tree has them; none when it lacks the category. */
export function useTreeCategories({ persistKey, parentId, count }: TreeCategories) {
  const { data: tree, error } = useRequestImmutable(exploreApi.categories());
  const parent = tree?.status ? tree.data?.find(({ id }) => id === parentId) : undefined;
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
    isLoading: !tree && !error,
  };
}
