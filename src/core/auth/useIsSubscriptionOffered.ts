import { IS_CAFEBAZAAR, IS_MYKET } from '#/core/http/editions';
import { useAuth } from './useAuth';

/** The store editions sell no subscriptions, and who has one needs no other. */
export const useIsSubscriptionOffered = () =>
  !useAuth().isSubscriptionActive && !IS_CAFEBAZAAR && !IS_MYKET;
