import { useEffect, useId, useState } from 'react';
import { unstable_serialize, useSWRConfig } from 'swr';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { accepted } from '#/core/http/accepted';
import type { RequestHandle } from '#/core/http/HttpService';
import { findCall } from './cacheKeys';
import { isWorthRetrying } from './isWorthRetrying';
import { joinPages } from './joinPages';
import type { RequestOptions } from './RequestOptions';
import { useRequest } from './useRequest';
import { wholeList } from './wholeList';

type PageHandle<Data> = RequestHandle<{ data: Data }> | null;
type Page<Data> = ApiResponse<{ data: Data }>;

/** What a page lists: in its `data`, or in a field of that. */
type ItemOf<Data, Field> = Data extends readonly (infer Item)[]
  ? Item
  : Field extends keyof Data
    ? ItemOf<NonNullable<Data[Field]>, never>
    : never;

interface JoinedPages<Data> {
  /** Of what the list is, and for whom. */
  subject: string;
  userId: number | null;
  /** Each start fetches its pages afresh, under cache entries of its own. */
  startedAt: number;
  pages: Page<Data>[];
  /** How many of the pages came since; the others show until theirs are there. */
  renewed: number;
  /** How many pages are wanted. */
  size: number;
}

interface ListOptions<Data, Item> extends RequestOptions {
  /** Whether no page follows this one, where its paging block doesn't tell. */
  isLast?(page: Page<Data>): boolean;
  /** Leaves out some of the items. */
  isShown?(item: Item): boolean;
  /** Stays for the run of the app: whoever comes back finds as many pages as there were. */
  isLasting?: boolean;
}

/**
 * A list that the server hands out page by page, fetched one after another until `size` are joined.
 * From then on the first page follows the cache's rules. A page that is refused ends the list until
 * the next visit; one that is there already stays, and the list goes on. The items are the reply's
 * `data` or the named field of it.
 */
export function useRequestInfinite<Data, Field extends string = never>(
  getPage: (page: number) => PageHandle<Data>,
  itemsField?: Field & keyof Data,
  {
    isLast = isLastByPagination,
    isShown = isAnything,
    isLasting = false,
    ...options
  }: ListOptions<Data, ItemOf<Data, Field>> = {},
) {
  const id = useId();
  const { userId } = useAuth();
  const { cache, mutate } = useSWRConfig();
  const subject = `${getPage(1)?.requestCache.serializedKey()}`;

  const recall = (): JoinedPages<Data> | undefined =>
    isLasting ? cache.get(memoryKey({ subject, userId }))?.data : undefined;
  const start = (): JoinedPages<Data> =>
    recall() ?? { subject, userId, ...startNow(), pages: [], size: 1 };
  const [list, setList] = useState(start);
  useEffect(() => {
    if (isLasting) cache.set(memoryKey(list), { data: list });
  }, [isLasting, cache, list]);

  const { startedAt, pages, renewed, size } = list;
  const [first] = pages;
  const last = pages.at(-1);
  const { items, hasNews, hasShown } = joinPages(pages, itemsField, isShown);
  const hasEnded = last !== undefined && (isLast(last) || !hasNews);
  const isNextWanted = !hasEnded && pages.length < size;
  const isSeeking = !hasEnded && !isNextWanted && !hasShown;

  const getCall = (at: number) => keyedBy(`${isLasting ? '' : id} ${startedAt}`, getPage(at + 1));
  const rules = {
    ...options,
    // Only what a page opens with is worth asking for before it is seen.
    refreshWhenHidden: options.refreshWhenHidden && !first,
    revalidateIfStale: false,
    keepPreviousData: false,
  };
  const next = useAsked(isNextWanted ? getCall(pages.length) : null, rules);

  // What the reader waits for goes before what only may have changed, unless it doesn't come.
  const isRenewing = renewed < pages.length;
  const place = isRenewing ? renewed : 0;
  const present = useAsked(first && (!isNextWanted || next.error) ? getCall(place) : null, rules);

  const put = (at: number, page: Page<Data>) =>
    setList({
      ...list,
      // A list that has become shorter ends here.
      pages: [...pages.slice(0, at), page, ...(isLast(page) ? [] : pages.slice(at + 1))],
      renewed: at === renewed ? at + 1 : renewed,
    });
  if (list.subject !== subject) setList(start());
  else if (list.userId !== userId) {
    // What a guest has read stays in place for whoever signs in.
    const isKept = list.userId === null && !recall();
    setList(isKept ? { ...list, userId, ...startNow() } : start());
  } else if (next.data) put(pages.length, next.data);
  else if (present.data && (isRenewing || present.data !== pages[place])) put(place, present.data);

  const setSize = (wanted: number) =>
    setList((current) => ({
      ...current,
      size: wanted,
      pages: current.pages.slice(0, wanted),
      renewed: Math.min(current.renewed, wanted),
    }));
  const reset = (isHard?: boolean) =>
    setList((current) => ({
      ...current,
      ...startNow(),
      pages: isHard ? [] : current.pages.slice(0, 1),
      size: 1,
    }));

  const error = next.error ?? present.error;
  const isAwaited = next.isAwaited || isSeeking;
  const isLoading = isAwaited && items.length === 0 && !error;
  return {
    items,
    totalCount: first?.pagination?.total ?? 0,
    isEmpty: first?.pagination?.total === 0,
    /** No page follows, or it was refused. */
    isReachedEnd: hasEnded || next.isRefused,
    /** The first items are on their way. */
    isLoading,
    /** So are further ones, or the first after a failure. */
    isLoadingMore: isAwaited && !isLoading,
    /** The last page added nothing to see: whoever still looks at the list wants the next one. */
    isSeeking,
    error,
    /** How the first page comes, for a page that shows nothing without it. */
    request: {
      isLoading,
      failure: first ? undefined : error,
      renewalFailure: first && error,
      reload: () => reset(true),
    },
    /** The joined replies; the first page stands at 0. */
    data: pages,
    /** When the oldest of them was asked for. */
    startedAt,
    size,
    setSize,
    /** Asks for a further page, whenever the reader is near the list's end. */
    loadMore() {
      if (!isNextWanted && !hasEnded) setSize(pages.length + 1);
    },
    /** Starts the list again; unless the reset is hard, its first page stays until the new one is there. */
    reset,
    /**
     * For lists that don't follow the cache's rules: asks once more for what was refused, or for all
     * pages when they are out of date. Each stays until its own is there.
     */
    renew(isOutdated: boolean) {
      if (isOutdated) setList((current) => ({ ...current, ...startNow() }));
      else {
        next.askRefused();
        present.askRefused();
      }
    },
    /** Puts a reply in a page's place, then asks the server for that page unless told not to. */
    async mutatePage(at: number, patched?: Page<Data>, { revalidate = true } = {}) {
      const call = getCall(at);
      if (!call) return;
      const put = (page: Page<Data>) => {
        mutate(call.requestCache.key(), page, { revalidate: false });
        setList((current) =>
          current.startedAt === startedAt
            ? { ...current, pages: current.pages.map((old, index) => (index === at ? page : old)) }
            : current,
        );
      };
      if (patched) put(patched);
      // What made the page old has succeeded without that: when no good reply comes, it stays.
      if (revalidate) await call.requestCache.fetcher().then(put, () => {});
    },
  };
}

const memoryKey = ({ subject, userId }: { subject: string; userId: number | null }) =>
  `pages of ${userId} ${subject}`;

const startNow = () => ({ startedAt: Date.now(), renewed: 0 });

const isAnything = () => true;

const isLastByPagination = ({ pagination }: ApiResponse) =>
  pagination?.total === 0 || pagination?.load_more !== true;

/** One page of the list, on its way or there already. */
function useAsked<Data>(handle: PageHandle<Data>, options: RequestOptions) {
  const { data, error, mutate } = useRequest(handle, options);
  const isRefused = error !== undefined && !isWorthRetrying(error);
  return {
    data,
    error,
    isRefused,
    isAwaited: handle !== null && !isRefused,
    /** Once more, unless that is being done. */
    askRefused() {
      const isOpen = findCall(unstable_serialize(handle?.requestCache.key()))?.isOpen;
      if (isRefused && !isOpen) mutate();
    },
  };
}

/** A refusal is a failure as any other, and so is a page without its items: what is joined are good pages. */
const keyedBy = <Data>(owner: string, handle: PageHandle<Data>): PageHandle<Data> =>
  handle && {
    ...handle,
    requestCache: {
      ...handle.requestCache,
      key: () => [handle.requestCache.serializedKey(), owner],
      fetcher: async () => {
        const page = wholeList(accepted(await handle.requestCache.fetcher()));
        if (!page) throw new Error();
        return page;
      },
    },
  };
