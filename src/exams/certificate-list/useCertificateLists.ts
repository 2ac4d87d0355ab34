/*
 * Reads the user's certificates and the courses that lead to one, as hooks whose requests are null
 * while nobody is logged in. The two paged hooks hand query and request to usePagedRequest and
 * swap its raw reply for a list that is empty until data arrives.
 */
import { exploreApi } from '#/core/api/exploreApi';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAwaited } from '#/core/requests/useAwaited';
import { usePagedRequest } from '#/core/requests/usePagedRequest';
import { wholeList } from '#/core/requests/wholeList';

type Query = Parameters<typeof userApi.certificates>[0];

/** Without a query nothing is asked for. */
export function useAtcCertificatesList(query: Query | null, turnTo?: (page: number) => void) {
  const { isLoggedIn } = useAuth();
  const { reply, ...list } = usePagedRequest(
    query,
    isLoggedIn && query ? userApi.certificates(query) : null,
    turnTo,
  );
  return { ...list, certificates: reply?.data ?? [] };
}

export function useNtcCertificatesList(query: Query | null, turnTo?: (page: number) => void) {
  const { isLoggedIn } = useAuth();
  const { reply, ...list } = usePagedRequest(
    query,
    isLoggedIn && query ? userApi.productsWithPendingCertificate(query) : null,
    turnTo,
  );
  // The courses lie one level deeper in the reply than the certificates do.
  return { ...list, products: reply?.data?.products ?? [] };
}

/** Whether any of the user's courses leads to a certificate. */
export function usePendingCertificatesPresence() {
  const { isLoggedIn } = useAuth();
  const [reply, request] = useAwaited(
    isLoggedIn
      ? exploreApi.productSearchV2({
          bought: 'include',
          page: 1,
          count: 16,
          sort: 'newest',
          certificate: 'with',
        })
      : null,
    wholeList,
  );
  // Before the reply both tests fall back to nothing and give false, so a caller must look at
  // loaded first. An empty product list with a total_items of 3 still counts as true.
  const { products = [], pagination } = reply ?? {};
  return {
    loaded: reply !== undefined,
    request,
    hasPendingCertificates: products.length > 0 || (pagination?.total_items ?? 0) > 0,
  };
}
