/*
 * Gathers the state behind the downloads tab: the courses on the device, their sizes, the search,
 * the category and the course about to be deleted. The categories come from the courses
 * themselves, so the chips change with each download or deletion, and the filter runs on every
 * render over what is left.
 */
import { useEffect, useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { ALL_CATEGORIES, toCategoryChips } from '#/widgets/categoryChips';
import { getProductDirSize } from '../files/folders';
import { type DownloadedCourse, useOfflineProducts } from '../useOfflineProducts';
import { findCourses } from './findCourses';

export function useDownloadsTab() {
  const navigation = useAppNavigation();
  const { items } = useOfflineProducts();
  const sizes = useSizes(items);
  const [searchQuery, setSearchQuery] = useState('');
  // Kept as chosen even when its chip is gone. The list then shows all categories, and the choice
  // applies again once a course of that category is back.
  const [chosenCategoryId, setSelectedCategoryId] = useState(ALL_CATEGORIES);
  const [deletedCourse, setDeletedCourse] = useState<DownloadedCourse>();

  const categories = toCategoryChips(
    items.flatMap(({ product }) => product.product.categories ?? []),
  );
  // The last course of a category takes its chip along.
  const selectedCategoryId = categories.some(({ id }) => id === chosenCategoryId)
    ? chosenCategoryId
    : ALL_CATEGORIES;

  return {
    hasDownloads: items.length > 0,
    filteredCourses: findCourses(items, selectedCategoryId, searchQuery),
    sizes,
    searchQuery,
    setSearchQuery,
    categories,
    selectedCategoryId,
    setSelectedCategoryId,
    openCatalogue: () =>
      navigation.navigate('MainStack', {
        screen: 'Categories',
        params: { screen: 'CategoryList', pop: true },
      }),
    openCourse: ({ product: { product } }: DownloadedCourse) =>
      navigation.navigate('DownloadedLessons', {
        productId: product.id,
        courseTitle: product.title ?? '',
      }),

    deletedCourse,
    askToDelete: setDeletedCourse,
    closeDeletion: () => setDeletedCourse(undefined),
  };
}

/** The bytes of each course by its id, measured anew whenever something is downloaded or deleted. */
function useSizes(items: readonly DownloadedCourse[]) {
  const [sizes, setSizes] = useState<Record<number, number>>({});
  useEffect(() => {
    // Turns false when the courses change or the tab goes away, so a slow measurement can't
    // overwrite the result of a later one.
    let isWanted = true;
    const measure = async () => {
      const measured: Record<number, number> = {};
      // One folder is measured after the other. A folder that fails counts as 0 bytes and doesn't
      // keep the others from being shown.
      for (const { product } of items) {
        const { id } = product.product;
        measured[id] = await getProductDirSize(String(id)).catch(() => 0);
      }
      // Set once for all courses, so until then the earlier sizes stay, and a new course has none.
      if (isWanted) setSizes(measured);
    };
    measure();
    return () => {
      isWanted = false;
    };
  }, [items]);
  return sizes;
}
