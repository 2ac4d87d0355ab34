/** Rows that stand in for a list's own while it loads. */
export const createLoaderItems = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id }));

export const createFakeItems = (count: number) =>
  createLoaderItems(count).map(({ id }) => ({ id, title: `برنامه نویسی ${id}` }));
