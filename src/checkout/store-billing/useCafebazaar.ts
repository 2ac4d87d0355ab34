import { useStoreBilling } from './useStoreBilling';

/** CafeBazaar charges the price that the platform's token names. */
export const useCafebazaar = () =>
  useStoreBilling((id, token) => ({ payload: `${token}-${id}`, priceToken: token }));
