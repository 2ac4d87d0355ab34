import { useEffect, useEffectEvent, useState } from 'react';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { useAuth } from '#/core/auth/useAuth';
import { useIsSubscriber } from '#/core/auth/useIsSubscriber';
import type { HttpError } from '#/core/http/HttpError';
import { noteChange } from '#/core/requests/cacheKeys';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { useRequest } from '#/core/requests/useRequest';
import type { Verdict } from '../payment-result/getPaymentVerdict';

/**
 * Whether the plan is there that is said to have been paid; nothing while the platform is asked. Any page
 * can open a link that says so, with the number of any order: the subscription itself decides.
 */
export function useSubscriptionConfirmation(id: number | undefined, orderId: number | undefined) {
  const { isSubscriptionStatusLoading, fetchSubscriptionStatus } = useAuth();
  const isSubscriber = useIsSubscriber();
  const [isStatusKnown, setIsStatusKnown] = useState(false);
  const question =
    id && orderId ? subscriptionApi.verify({ id, order_id: orderId, status: 'true' }) : null;
  const { data: reply, error, mutate } = useRequest(question, { revalidateOnFocus: false });
  const payment = question ? readAnswer(reply, error) : 'unknown';

  /** Opens the courses, too, when the plan is there. */
  const renewSubscription = useEffectEvent(async () => {
    noteChange();
    await fetchSubscriptionStatus();
    setIsStatusKnown(true);
  });
  useEffect(() => {
    if (payment) renewSubscription();
  }, [payment]);

  const leave = useEffectEvent(() => {
    // Whoever goes on before the answer is there has paid no less.
    if (!payment) renewSubscription();
  });
  useEffect(() => () => leave(), []);

  const isStatusAwaited = !isStatusKnown || isSubscriptionStatusLoading;
  return {
    /** What the platform says of the order. */
    payment,
    verdict: payment && getVerdict(payment, isSubscriber, isStatusAwaited),
    checkAgain() {
      mutate();
      fetchSubscriptionStatus();
    },
  };
}

function getVerdict(payment: Verdict, isSubscriber: boolean, isStatusAwaited: boolean) {
  if (isSubscriber) return 'paid';
  if (isStatusAwaited) return;
  return payment === 'unpaid' ? 'unpaid' : 'unknown';
}

function readAnswer(reply?: { status: boolean }, error?: HttpError): Verdict | undefined {
  if (reply) return reply.status ? 'paid' : 'unpaid';
  if (!error) return;
  return error.api && !isWorthRetrying(error) ? 'unpaid' : 'unknown';
}
