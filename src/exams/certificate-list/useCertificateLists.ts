import { exploreApi } from '#/core/api/exploreApi';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { RequestHandle } from '#/core/http/HttpService';
import { offerRetry } from '#/core/requests/offerRetry';
import { useAcceptedReply } from '#/core/requests/useAcceptedReply';
import { useRequest } from '#/core/requests/useRequest';

export const CERTIFICATES_PAGE_LIMIT = 8;

type Query = Parameters<typeof userApi.certificates>[0];

/** Without a query nothing is asked for. The former page stays until the next one is there. */
export function useAtcCertificatesList(query: Query | null) {
  const { reply, ...list } = useOwnList(query && userApi.certificates(query));
  return { ...list, certificates: reply?.data ?? [] };
}

export function useNtcCertificatesList(query: Query | null) {
  const { reply, ...list } = useOwnList(query && userApi.productsWithPendingCertificate(query));
  return { ...list, products: reply?.data?.products ?? [] };
}

function useOwnList<Body>(handle: RequestHandle<Body> | null) {
  const { isLoggedIn, userId } = useAuth();
  const request = useRequest(isLoggedIn ? handle : null, { keepPreviousData: true });
  const reply = useAcceptedReply(request.data, userId);
  return {
    reply,
    data: request.data,
    loaded: isLoggedIn && reply !== undefined,
    /** Another page is on its way while the former one shows. */
    isPageLoading: request.isLoading,
    error: request.error,
    ...offerRetry(request),
    ...countPages(reply),
  };
}

export function countPages({ pagination }: Pick<ApiResponse, 'pagination'> = { pagination: {} }) {
  const { total = 0, limit } = pagination ?? {};
  return {
    totalCount: total,
    totalPages: Math.ceil(total / (Number(limit) || CERTIFICATES_PAGE_LIMIT)),
  };
}

/** Whether any of the user's courses leads to a certificate. */
export function usePendingCertificatesPresence() {
  const { reply, ...list } = useOwnList(
    exploreApi.productSearchV2({
      bought: 'include',
      page: 1,
      count: 16,
      sort: 'newest',
      certificate: 'with',
    }),
  );
  const { products = [], pagination } = reply ?? {};
  return {
    ...list,
    hasPendingCertificates: products.length > 0 || (pagination?.total_items ?? 0) > 0,
  };
}
