import type { ApiResponse } from '#/core/http/ApiResponse';
import type { PaginationInfo } from './PaginationInfo';

/**
 * A list's reply, for `useAwaited` and its like. One without any list is none, and takes nothing away,
 * unless it says that there is nothing to list.
 */
export function wholeList<Reply extends ApiResponse<{ data?: unknown }>>(
  reply: Reply,
): Reply | undefined {
  const parts = [reply, reply.data ?? {}];
  const hasList = parts.some((part) => Object.values(part).some(Array.isArray));
  return hasList || parts.some(isEmpty) ? reply : undefined;
}

const isEmpty = ({ pagination }: { pagination?: PaginationInfo }) =>
  (pagination?.total ?? pagination?.total_items) === 0;
