/*
 * Pays through useStoreBilling with the order's number alone as payload: 1234 becomes '1234'.
 */
import { useStoreBilling } from './useStoreBilling';

export const useMyket = () => useStoreBilling((id) => ({ payload: String(id) }));
