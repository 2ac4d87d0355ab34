import { useState } from 'react';
import { useAuth } from './useAuth';

/** Whether the user has a subscription. Once seen it counts for a page, also while it is asked for anew. */
export function useIsSubscriber(): boolean {
  const { userId, isSubscriptionActive } = useAuth();
  const [subscriberId, setSubscriberId] = useState<number | null>(null);
  if (isSubscriptionActive && subscriberId !== userId) setSubscriberId(userId);
  return isSubscriptionActive || (userId !== null && subscriberId === userId);
}
