import { useId, useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { HttpError } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { type RequestOptions, useRequest } from './useRequest';

type PageData<Item> = Item[] | Partial<Record<string, Item[]>>;
type Page<Item> = ApiResponse<{ data: PageData<Item> }>;
type PageHandle<Data> = RequestHandle<{ data: Data }> | null;

interface JoinedPages<Item> {
  /** Whose list it is, and of what; another one starts anew. */
  subject: string;
  /** Counts the starts: each fetches its pages afresh, under cache entries of its own. */
  run: number;
  pages: Page<Item>[];
  /** How many pages are wanted. */
  size: number;
}

interface InfiniteRequest<Item> {
  items: Item[];
  totalCount: number;
  isEmpty: boolean;
  isReachedEnd: boolean;
  /** The first page is on its way. */
  isLoading: boolean;
  isLoadingMore: boolean;
  error: HttpError | undefined;
  size: number;
  /** Ask for one more when the end comes near, while neither loading more nor at the end. */
  setSize(size: number): void;
  /** Starts the list again; unless the reset is hard, its first page stays until the new one is there. */
  reset(isHard?: boolean): void;
}

/**
 * A list that the server hands out page by page, fetched one after another until `size` are joined.
 * From then on the first page follows the cache's rules: a fresh one takes its place, and when none
 * comes the rows stay and `error` tells. The items are the reply's `data` or the named field of it.
 */
export function useRequestInfinite<Item>(
  getPage: (page: number) => PageHandle<Item[]>,
  itemsField?: undefined,
  options?: RequestOptions,
): InfiniteRequest<Item>;
export function useRequestInfinite<Item, Field extends string>(
  getPage: (page: number) => PageHandle<Record<Field, Item[]>>,
  itemsField: Field,
  options?: RequestOptions,
): InfiniteRequest<Item>;
export function useRequestInfinite<Item>(
  getPage: (page: number) => PageHandle<PageData<Item>>,
  itemsField?: string,
  options?: RequestOptions,
): InfiniteRequest<Item> {
  const id = useId();
  const { userId } = useAuth();
  const subject = `${userId} ${getPage(1)?.requestCache.serializedKey()}`;
  const [list, setList] = useState<JoinedPages<Item>>({ subject, run: 0, pages: [], size: 1 });
  const { run, pages, size } = list;

  const [first] = pages;
  const last = pages.at(-1);
  const isEmpty = first?.pagination?.total === 0;
  const isReachedEnd = isEmpty || (last !== undefined && last.pagination?.load_more !== true);
  const isNextWanted = pages.length < size && !isReachedEnd;

  const place = isNextWanted ? pages.length : 0;
  const { data: reply, error } = useRequest(keyedBy(`${id} ${run}`, getPage(place + 1)), {
    ...options,
    revalidateIfStale: false,
    keepPreviousData: false,
  });

  const restart = (keptPages = 0) =>
    setList((current) => ({
      subject,
      run: current.run + 1,
      pages: current.pages.slice(0, keptPages),
      size: 1,
    }));

  if (list.subject !== subject) restart();
  else if (reply && reply !== pages[place]) {
    setList({ ...list, pages: [...pages.slice(0, place), reply, ...pages.slice(place + 1)] });
  }

  return {
    items: pages.flatMap((page) => itemsOf(page, itemsField)),
    totalCount: first?.pagination?.total ?? 0,
    isEmpty,
    isReachedEnd,
    isLoading: !first && !error,
    isLoadingMore: isNextWanted ? pages.length > 0 : last?.status === false,
    error,
    size,
    setSize: (wanted) =>
      setList((current) => ({ ...current, size: wanted, pages: current.pages.slice(0, wanted) })),
    reset: (isHard) => restart(isHard ? 0 : 1),
  };
}

const keyedBy = <Data>(owner: string, handle: PageHandle<Data>): PageHandle<Data> =>
  handle && {
    ...handle,
    requestCache: {
      ...handle.requestCache,
      key: () => [handle.requestCache.serializedKey(), owner],
    },
  };

function itemsOf<Item>({ status, data }: Page<Item>, itemsField = ''): Item[] {
  if (!status || !data) return [];
  return (Array.isArray(data) ? data : data[itemsField]) ?? [];
}
