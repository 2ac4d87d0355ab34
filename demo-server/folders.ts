/*
 * Keeps each account's folders in memory: an account's list is made when first asked for, and new
 * folders are appended to that same list.
 */
import type { Account } from './accounts';
import { remember, rememberEach } from './state';

interface Folder {
  id: number;
  title: string;
  /** Product ids, the one that was put in last first. */
  products: number[];
}

const createFolders = (): Record<number, Folder[]> => ({
  1: [
    { id: 1, title: 'برای امشب', products: [1014] },
    { id: 2, title: 'پایتون و داده', products: [1001, 1014, 1046] },
  ],
  5: [{ id: 3, title: 'انگلیسی در راه', products: Array.from({ length: 25 }, (_, i) => 1101 + i) }],
});

export const foldersOf = rememberEach(({ id }: Account) => createFolders()[id] ?? []);

/**
 * The highest id among the samples, so the next folder gets 4. The count runs over all accounts,
 * which keeps their folder ids apart.
 */
const newest = remember(() => 3);

export function createFolder(account: Account, title: string): Folder {
  newest.value += 1;
  const folder = { id: newest.value, title, products: [] };
  foldersOf(account).push(folder);
  return folder;
}
