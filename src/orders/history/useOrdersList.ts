import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAcceptedReply } from '#/core/requests/useAcceptedReply';
import { useRequest } from '#/core/requests/useRequest';

/** One page of the user's orders, with how many there are of the kind that was asked for. */
export function useOrdersList(query: Parameters<typeof userApi.getOrdersV2>[0]) {
  const { isLoggedIn } = useAuth();
  const { data, error, mutate } = useRequest(isLoggedIn ? userApi.getOrdersV2(query) : null);
  const reply = useAcceptedReply(data, JSON.stringify(query));
  const { total = 0, limit = total } = reply?.pagination ?? {};

  return {
    orders: reply?.data?.orders ?? [],
    loaded: reply !== undefined,
    /** Why there are no orders to show: no reply came, or the server refused. */
    failure: error ?? (data?.status === false ? data : undefined),
    totalCount: total,
    totalPages: total > 0 ? Math.ceil(total / Number(limit)) : 0,
    mutate,
  };
}
