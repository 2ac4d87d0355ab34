import { useEffect, useEffectEvent, useState } from 'react';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { useAuth } from '#/core/auth/useAuth';
import type { HttpError } from '#/core/http/HttpError';
import { noteChange } from '#/core/requests/cacheKeys';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { useRequest } from '#/core/requests/useRequest';
import type { Verdict } from '../payment-result/getPaymentVerdict';

/**
 * Whether a plan was paid for; nothing while the platform is asked. Any page can open a link that says
 * so: what counts is the platform's word on the payment, or else an active subscription.
 */
export function useSubscriptionConfirmation(id: number | undefined, orderId: number | undefined) {
  const { isSubscriptionActive, isSubscriptionStatusLoading, fetchSubscriptionStatus } = useAuth();
  const [isStatusKnown, setIsStatusKnown] = useState(false);
  const question =
    id && orderId ? subscriptionApi.verify({ id, order_id: orderId, status: 'true' }) : null;
  const { data: reply, error, mutate } = useRequest(question, { revalidateOnFocus: false });
  const answer = question ? readAnswer(reply, error) : 'unknown';

  /** Opens the courses, too, when the plan is there. */
  const renewSubscription = useEffectEvent(async () => {
    noteChange();
    await fetchSubscriptionStatus();
    setIsStatusKnown(true);
  });
  useEffect(() => {
    if (answer) renewSubscription();
  }, [answer]);

  const leave = useEffectEvent(() => {
    // Whoever goes on before the answer is there has paid no less.
    if (!answer) renewSubscription();
  });
  useEffect(() => () => leave(), []);

  const isAwaited = !answer || !isStatusKnown || isSubscriptionStatusLoading;
  const isPaid = answer === 'paid' || isSubscriptionActive;
  return {
    /** The platform knows the payment itself. */
    isVerified: answer === 'paid',
    verdict: isPaid ? 'paid' : isAwaited ? undefined : answer,
    checkAgain() {
      mutate();
      fetchSubscriptionStatus();
    },
  };
}

function readAnswer(reply?: { status: boolean }, error?: HttpError): Verdict | undefined {
  if (reply) return reply.status ? 'paid' : 'unpaid';
  if (!error) return;
  return error.api && !isWorthRetrying(error) ? 'unpaid' : 'unknown';
}
