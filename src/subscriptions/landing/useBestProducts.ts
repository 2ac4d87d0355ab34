/*
 * Keeps the chosen category and loads the best-selling paid products for it. Each press changes
 * the state, which changes the search and also the filter that `useSeeAll` receives.
 */
import { useState } from 'react';
import { useCart } from '#/cart/CartContext';
import { formatProductCount, useFormattedProductCount } from '#/cart/productCount';
import { SKELETON_ITEMS } from '#/catalogue/sections/skeletonItems';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { type ExploreSearchQuery, exploreApi } from '#/core/api/exploreApi';
import { useAwaited } from '#/core/requests/useAwaited';
import { ALL_CATEGORY_ID, BEST_PRODUCT_CATEGORIES } from './bestProductCategories';

/**
 * Sort and cost are repeated in the call of `useSeeAll`; change both together, or the full list
 * will differ from this preview.
 */
const BEST_PRODUCTS: ExploreSearchQuery = {
  page: 1,
  count: 8,
  sort: 'most_sold',
  cost: 'not_free',
  publish_status: 'published',
  bought: 'exclude',
};

const DEFAULT_CATEGORIES_COUNT = 300;

export function useBestProducts() {
  const [selectedCategoryId, handleCategoryPress] = useState<number>(ALL_CATEGORY_ID);
  // Id 0 gives `undefined`, so no `category_id` is sent; 1049 is sent as `'1049'`.
  const category = BEST_PRODUCT_CATEGORIES.find(
    ({ id }) => id === selectedCategoryId && id !== ALL_CATEGORY_ID,
  );
  const [products = [], { isLoading }] = useAwaited(
    exploreApi.productSearchV2(
      category ? { ...BEST_PRODUCTS, category_id: String(category.id) } : BEST_PRODUCTS,
    ),
    (reply) => reply.products,
  );
  const { categoriesCount } = useCart().staticData?.statistics ?? {};

  // `||` rather than `??` makes a count of zero fall back to 300, too.
  return {
    selectedCategoryId,
    handleCategoryPress,
    products: isLoading ? SKELETON_ITEMS : products,
    productsCount: useFormattedProductCount(),
    categoriesCount: formatProductCount(categoriesCount || DEFAULT_CATEGORIES_COUNT),
    handleSeeAllPress: useSeeAll({
      sortBy: 'most_sold',
      costType: 'not_free',
      category: category && { id: category.id, name: category.title },
    }),
  };
}
