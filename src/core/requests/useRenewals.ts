import { useEffect, useRef } from 'react';
import { useSWRConfig } from 'swr';
import type { HttpError } from '#/core/http/HttpError';
import { useLatestCallback } from '#/core/useLatestCallback';
import { findCall, isRetryWaiting } from './cacheKeys';
import { isWorthRetrying } from './isWorthRetrying';
import type { RequestOptions } from './RequestOptions';
import { registerRequest } from './renewals';

/** How long a reply counts as new for someone who stays where it shows. */
const FRESH_MS = 5_000;

/** Where the page that asks stands: it may be drawn before it is ever seen. */
type Visit = 'ahead' | 'open' | 'left';

interface Renewal {
  cacheKey: string;
  isInView: () => boolean;
  options: RequestOptions;
  fetchAnew: () => void;
}

/** Fetches a request's reply anew when something happened that makes it due, and its page is in view. */
export function useRenewals({ cacheKey, isInView, options, fetchAnew }: Renewal) {
  const { cache } = useSWRConfig();
  const visit = useRef<Visit>('ahead');
  const shownAt = useRef(0);

  const renewWhenDue = useLatestCallback((isBackOnline: boolean) => {
    if (!isInView()) {
      if (visit.current === 'open') visit.current = 'left';
      return;
    }
    const hasReturned = visit.current === 'left';
    visit.current = 'open';

    const { data, error, isValidating } = cache.get(cacheKey) ?? {};
    const call = findCall(cacheKey);
    // What was preloaded came without a call of its own.
    if (!cacheKey || (call ? call.isOpen : isValidating)) return;

    // A preloaded reply may have been refused for a sign-in that is over by now.
    const isMissing = error ? !call || isHopeful(error as HttpError, options) : data === undefined;
    const isOwed =
      isMissing &&
      options.revalidateOnMount !== false &&
      (hasReturned || isBackOnline || !isRetryWaiting(cacheKey));
    const isAged = Date.now() - Math.max(shownAt.current, call?.sentAt ?? 0) > FRESH_MS;
    const isOld =
      options.revalidateOnFocus !== false && (hasReturned || isAged || call?.since === 'changed');
    const isMissed = isBackOnline && isAged && options.revalidateOnReconnect !== false;

    if (isOwed || isOld || isMissed || call?.since === 'signedIn') fetchAnew();
  });

  useEffect(() => registerRequest(renewWhenDue), [renewWhenDue]);
  useEffect(() => {
    shownAt.current = Date.now();
    if (isInView()) visit.current = 'open';
    // A guest's reply must not pass for the user's own.
    if (findCall(cacheKey)?.since === 'signedIn') renewWhenDue(false);
  }, [cacheKey, isInView, renewWhenDue]);
}

const isHopeful = (error: HttpError, { shouldRetryOnError }: RequestOptions) =>
  shouldRetryOnError !== false && isWorthRetrying(error);
