import { getFullName } from '#/core/getFullName';
import type { ProductCard } from '#/core/records/ProductCard';

/** Those whose title or teachers contain what is searched for. */
export function findFavorites(favorites: ProductCard[], search: string): ProductCard[] {
  const wanted = search.trim().toLowerCase();
  return favorites.filter(({ title = '', instructors = [] }) =>
    [title, instructors.map(getFullName).join(' ')].some((text) =>
      text.toLowerCase().includes(wanted),
    ),
  );
}
