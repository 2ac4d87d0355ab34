import type { PaginationInfo } from '#/core/requests/PaginationInfo';

/**
 * A reply as the server sent it, with `status` made a boolean: false means that the server refused
 * for a reason that `message` tells the user. Any field of `Body` may be missing; none is ever null.
 */
export type ApiResponse<Body = object> = {
  status: boolean;
  code?: number;
  message?: string;
  pagination?: PaginationInfo;
} & Partial<Body>;
