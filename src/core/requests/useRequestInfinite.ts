import { useEffect, useId, useState } from 'react';
import { unstable_serialize, useSWRConfig } from 'swr';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { HttpError } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { findCall } from './cacheKeys';
import type { RequestOptions } from './RequestOptions';
import type { AwaitedRequest } from './useAwaited';
import { useRequest } from './useRequest';

type PageData<Item> = Item[] | Partial<Record<string, Item[]>>;
type Page<Item> = ApiResponse<{ data: PageData<Item> }>;
type PageHandle<Data> = RequestHandle<{ data: Data }> | null;

interface JoinedPages<Item> {
  /** Of what the list is, and for whom. */
  subject: string;
  userId: number | null;
  /** Each start fetches its pages afresh, under cache entries of its own. */
  startedAt: number;
  pages: Page<Item>[];
  /** How many of the pages came since; the others show until theirs are there. */
  renewed: number;
  /** How many pages are wanted. */
  size: number;
  /** Why a page that was asked for again didn't come; it stays as it was. */
  renewalError?: HttpError;
}

interface ListOptions<Data> extends RequestOptions {
  /** Whether no page follows this one, where its paging block doesn't tell. */
  isLast?(page: ApiResponse<{ data: Data }>): boolean;
  /** Stays for the run of the app: whoever comes back finds as many pages as there were. */
  isLasting?: boolean;
}

interface InfiniteRequest<Item, Data = PageData<Item>> {
  items: Item[];
  totalCount: number;
  isEmpty: boolean;
  isReachedEnd: boolean;
  /** The first page is on its way. */
  isLoading: boolean;
  isLoadingMore: boolean;
  error: HttpError | undefined;
  /** How the first page comes, for a page that shows nothing without it. */
  request: Omit<AwaitedRequest, 'mutate'>;
  /** The joined replies; the first page stands at 0. */
  data: ApiResponse<{ data: Data }>[];
  /** When the oldest of them was asked for. */
  startedAt: number;
  size: number;
  setSize(size: number): void;
  /** Whenever the list's end comes near: asks for one more page, or once more for one that was refused. */
  loadMore(): void;
  /** Starts the list again; unless the reset is hard, its first page stays until the new one is there. */
  reset(isHard?: boolean): void;
  /** Asks for all pages once more; each stays until its own is there. */
  renew(): void;
  /** Puts a reply in a page's place, then asks the server for that page unless told not to. */
  mutatePage(
    place: number,
    reply?: ApiResponse<{ data: Data }>,
    options?: { revalidate?: boolean },
  ): Promise<void>;
}

/**
 * A list that the server hands out page by page, fetched one after another until `size` are joined.
 * From then on the first page follows the cache's rules: a fresh one takes its place, and when none
 * comes the rows stay and `error` tells. The items are the reply's `data` or the named field of it.
 */
export function useRequestInfinite<Item>(
  getPage: (page: number) => PageHandle<Item[]>,
  itemsField?: undefined,
  options?: ListOptions<Item[]>,
): InfiniteRequest<Item, Item[]>;
export function useRequestInfinite<
  Data extends Partial<Record<Field, unknown[]>>,
  Field extends string,
>(
  getPage: (page: number) => PageHandle<Data>,
  itemsField: Field,
  options?: ListOptions<Data>,
): InfiniteRequest<ItemOf<Data[Field]>, Data>;
export function useRequestInfinite<Item>(
  getPage: (page: number) => PageHandle<PageData<Item>>,
  itemsField?: string,
  { isLast = isLastByPagination, isLasting = false, ...options }: ListOptions<PageData<Item>> = {},
): InfiniteRequest<Item> {
  const id = useId();
  const { userId } = useAuth();
  const { cache, mutate } = useSWRConfig();
  const subject = `${getPage(1)?.requestCache.serializedKey()}`;

  const start = (keptPages: Page<Item>[] = []): JoinedPages<Item> => ({
    subject,
    userId,
    startedAt: Date.now(),
    pages: keptPages,
    renewed: 0,
    size: Math.max(keptPages.length, 1),
  });
  const recall = (): JoinedPages<Item> | undefined =>
    isLasting ? cache.get(memoryKey({ subject, userId }))?.data : undefined;
  const [list, setList] = useState(() => recall() ?? start());
  useEffect(() => {
    if (isLasting) cache.set(memoryKey(list), { data: list });
  }, [isLasting, cache, list]);

  const { startedAt, pages, renewed, size } = list;
  const owner = `${isLasting ? '' : id} ${startedAt}`;

  const [first] = pages;
  const isEnd = (page?: Page<Item>) => page !== undefined && isLast(page);
  const isReachedEnd = isEnd(pages.at(-1));
  const isWaiting = pages.length < size && !isReachedEnd;

  const isNextWanted = renewed < size && !isEnd(pages[renewed - 1]);
  const place = isNextWanted ? renewed : 0;
  const handle = keyedBy(owner, getPage(place + 1));
  const active = useRequest(handle, {
    ...options,
    revalidateIfStale: false,
    keepPreviousData: false,
  });
  const { data: reply, error } = active;

  const changeRun = (change: (current: JoinedPages<Item>) => Partial<JoinedPages<Item>>) =>
    setList((current) =>
      current.startedAt === startedAt ? { ...current, ...change(current) } : current,
    );

  const mutatePage = async (
    at: number,
    patched?: Page<Item>,
    { revalidate = true }: { revalidate?: boolean } = {},
  ) => {
    const call = keyedBy(owner, getPage(at + 1));
    if (!call) return;
    const put = (page: Page<Item>) => {
      mutate(call.requestCache.key(), page, { revalidate: false });
      changeRun((current) => ({
        pages: current.pages.map((old, index) => (index === at ? page : old)),
        renewalError: undefined,
      }));
    };
    if (patched) put(patched);
    if (!revalidate) return;
    try {
      put(await call.requestCache.fetcher());
    } catch (failure) {
      changeRun(() => ({ renewalError: failure as HttpError }));
    }
  };

  const setSize = (wanted: number) =>
    setList((current) => ({
      ...current,
      size: wanted,
      pages: current.pages.slice(0, wanted),
      renewed: Math.min(current.renewed, wanted),
    }));

  if (list.subject !== subject) setList(recall() ?? start());
  // What a guest has read stays in place for whoever signs in.
  else if (list.userId !== userId) {
    setList(recall() ?? start(list.userId === null ? pages : undefined));
  } else if (reply && reply !== pages[place] && (reply.status || !first)) {
    // A list that has become shorter ends here.
    const laterPages = isEnd(reply) ? [] : pages.slice(place + 1);
    setList({
      ...list,
      pages: [...pages.slice(0, place), reply, ...laterPages],
      renewed: Math.max(renewed, place + 1),
    });
  }

  const failure = error ?? list.renewalError;
  const isLoading = !first && !error;
  const reset = (isHard?: boolean) =>
    setList((current) => start(isHard ? [] : current.pages.slice(0, 1)));

  return {
    items: withoutRepeats(pages.flatMap((page) => itemsOf(page, itemsField))),
    totalCount: first?.pagination?.total ?? 0,
    isEmpty: first?.pagination?.total === 0,
    isReachedEnd,
    isLoading,
    isLoadingMore: first !== undefined && (isWaiting || !first.status),
    error: failure,
    request: {
      isLoading,
      failure: first?.status ? undefined : (failure ?? first),
      renewalFailure: first?.status ? failure : undefined,
      reload: () => reset(true),
    },
    data: pages,
    startedAt,
    size,
    setSize,
    loadMore() {
      if (!first || isReachedEnd) return;
      if (!isWaiting) setSize(size + 1);
      else if (isSettled(handle)) active.mutate();
    },
    reset,
    renew() {
      if (first) setList(start(pages));
      else if (!findPageCall(handle)?.isOpen) active.mutate();
    },
    mutatePage,
  };
}

type ItemOf<List> = NonNullable<List> extends readonly (infer Item)[] ? Item : never;

const memoryKey = ({ subject, userId }: { subject: string; userId: number | null }) =>
  `pages of ${userId} ${subject}`;

const isLastByPagination = ({ pagination }: ApiResponse) =>
  pagination?.total === 0 || pagination?.load_more !== true;

/** A list may tell of its end with every redraw, so also with the one that a refusal brings. */
const PAUSE_AFTER_REFUSAL = 2_000;

const findPageCall = (handle: PageHandle<unknown>) =>
  findCall(unstable_serialize(handle?.requestCache.key()));

function isSettled(handle: PageHandle<unknown>) {
  const call = findPageCall(handle);
  return !call?.isOpen && Date.now() - (call?.sentAt ?? 0) > PAUSE_AFTER_REFUSAL;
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

/** What was added or removed meanwhile has moved the others: one may end a page and begin the next. */
function withoutRepeats<Item>(items: Item[]): Item[] {
  const byId = new Map<unknown, Item>();
  for (const item of items) {
    const id = (item as { id?: unknown }).id ?? item;
    if (!byId.has(id)) byId.set(id, item);
  }
  return [...byId.values()];
}
