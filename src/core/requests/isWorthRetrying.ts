import type { HttpError } from '#/core/http/HttpError';

/** A server that refused once will refuse again; one that failed or wasn't reached may not. */
export const isWorthRetrying = ({ request, error }: Partial<HttpError>) =>
  request || (error?.code ?? 0) >= 500;
