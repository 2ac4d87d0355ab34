import type { ApiResponse } from '#/core/http/ApiResponse';

type PageData<Item> = Item[] | Partial<Record<string, Item[]>>;

/** The items of a list's pages, in their order, and what the last of the pages have brought. */
export function joinPages<Item>(
  pages: readonly ApiResponse<{ data: unknown }>[],
  itemsField = '',
  isShown: (item: Item) => boolean,
) {
  // What was added or removed meanwhile has moved the others: one may end a page and begin the next.
  const items = new Map<unknown, Item>();
  let hasNews = false;
  let hasShown = false;
  for (const page of pages) {
    const data = (page.data ?? []) as PageData<Item>;
    hasNews = false;
    hasShown = false;
    for (const item of (Array.isArray(data) ? data : data[itemsField]) ?? []) {
      const id = (item as { id?: unknown }).id ?? item;
      if (items.has(id)) continue;
      items.set(id, item);
      hasNews = true;
      hasShown ||= isShown(item);
    }
  }
  return {
    items: [...items.values()].filter(isShown),
    /** Whether the last page has an item that no other has. */
    hasNews,
    /** Whether one of these is shown. */
    hasShown,
  };
}
