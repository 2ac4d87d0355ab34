import { useAuth } from '#/core/auth/useAuth';
import { IS_CAFEBAZAAR, IS_MYKET } from '#/core/http/editions';

/** The store editions sell no subscriptions, and who has one needs no other. */
export const useIsSubscriptionOffered = () =>
  !useAuth().isSubscriptionActive && !IS_CAFEBAZAAR && !IS_MYKET;
