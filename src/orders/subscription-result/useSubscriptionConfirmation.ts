import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { useAuth } from '#/core/auth/useAuth';
import { noteChange } from '#/core/requests/inquiries';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { useRequest } from '#/core/requests/useRequest';

/**
 * Asks the platform whether a plan was paid for, and opens the courses from then on. Any page can open
 * a link that says so: a refusal counts, unless the user's subscription is active all the same.
 */
export function useSubscriptionConfirmation(id: number | undefined, orderId: number | undefined) {
  const { fetchSubscriptionStatus } = useAuth();
  const [isRefused, setIsRefused] = useState(false);
  const question =
    id && orderId ? subscriptionApi.verify({ id, order_id: orderId, status: 'true' }) : null;
  const {
    data: reply,
    error,
    isLoading: verifying,
  } = useRequest(question, { revalidateOnFocus: false });
  const isDenied = reply?.status === false || Boolean(error?.api && !isWorthRetrying(error));

  const isNoted = useRef(false);
  const notePurchase = useEffectEvent(async () => {
    if (isNoted.current) return;
    isNoted.current = true;
    noteChange();
    const subscription = await fetchSubscriptionStatus();
    if (isDenied && !subscription?.is_active) setIsRefused(true);
  });

  const isAnswered = !question || reply !== undefined || isDenied;
  useEffect(() => {
    if (isAnswered) notePurchase();
  }, [isAnswered]);
  // Whoever goes on before the answer is there has paid no less.
  useEffect(() => () => void notePurchase(), []);

  return { verified: reply?.status === true, verifying, isRefused };
}
