import { completeAddress } from './completeAddress';

const SAFE_ADDRESS = /^(https?|tel|mailto):/i;

/** Of a page, a number or a mail address; others, as in the server's HTML, could start anything. */
export function findSafeAddress(link?: string): string | undefined {
  const address = completeAddress(link);
  return SAFE_ADDRESS.test(address) ? address : undefined;
}
