import type { PaginationInfo } from '#/core/requests/PaginationInfo';

/**
 * A reply as the server sent it, with `status` made a boolean. False means that the server refused
 * for a reason that `message` tells the user; the fields of `Body` may then be missing.
 */
export type ApiResponse<Body = object> = {
  code?: number;
  message?: string;
  pagination?: PaginationInfo;
} & (({ status: true } & Body) | ({ status: false } & Partial<Body>));
