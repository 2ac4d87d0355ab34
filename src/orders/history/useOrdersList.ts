import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { usePagedRequest } from '#/core/requests/usePagedRequest';

/** One page of the user's orders, with how many there are of the kind that was asked for. */
export function useOrdersList(
  query: Parameters<typeof userApi.getOrdersV2>[0],
  turnTo: (page: number) => void,
) {
  const { isLoggedIn } = useAuth();
  const { reply, ...list } = usePagedRequest(
    query,
    isLoggedIn ? userApi.getOrdersV2(query) : null,
    turnTo,
  );
  return { ...list, orders: reply?.data?.orders ?? [] };
}
