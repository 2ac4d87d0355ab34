/** What has an id, which may come as text. */
export const findById = <T extends { id: number }>(list: T[], id: unknown): T | undefined =>
  list.find((one) => one.id === Number(id));
