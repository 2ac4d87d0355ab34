import type { HttpError } from '#/core/http/HttpError';
import { isWorthRetrying } from './isWorthRetrying';

/** Whether a first reply is still to come: it is on its way, or will be asked for once more. */
export const isAwaited = ({
  data,
  error,
  isLoading,
}: {
  data?: unknown;
  error?: HttpError;
  isLoading: boolean;
}) => data === undefined && (isLoading || (error !== undefined && isWorthRetrying(error)));
