import type { HttpError } from '#/core/http/HttpError';
import { isWorthRetrying } from './isWorthRetrying';

/** It took the server too long, or it wants to be asked less often. */
const LATER = [408, 429];

/** Whether the platform has refused a call and will do so again, also at another time and from elsewhere. */
export function isFinalRefusal(failure: HttpError): boolean {
  const { code, message } = failure.error;
  // Without a word of the platform's own, something on the way has refused, as it does with a VPN.
  const isBlocked = code === 403 && message === undefined;
  return failure.api && !isWorthRetrying(failure) && !LATER.includes(code) && !isBlocked;
}
