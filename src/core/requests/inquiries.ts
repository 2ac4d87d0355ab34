import { cancelRetry } from './retries';

/** When and for whom a reply of the cache was asked for, which the cache itself doesn't tell. */
interface Inquiry {
  askedAt: number;
  isOpen: boolean;
  /**
   * What happened since. A call has changed something on the server: worth asking again when the
   * user comes by. A guest has signed in: the reply is another person's, and only stays meanwhile.
   */
  since?: 'changed' | 'signedIn';
}

/** The newest one of each key. */
const inquiries = new Map<string, Inquiry>();

export const findInquiry = (key: string) => inquiries.get(key);

/** Sends a call for the cache. */
export async function inquire<Reply>(key: string, send: () => Promise<Reply>): Promise<Reply> {
  const inquiry: Inquiry = { askedAt: Date.now(), isOpen: true };
  inquiries.set(key, inquiry);
  cancelRetry(key);
  try {
    return await send();
  } catch (failure) {
    // The cache passes over a late reply of an earlier call, but would show its failure.
    if (inquiries.get(key) !== inquiry) return undefined as Reply;
    if (inquiry.since === 'signedIn') return inquire(key, send);
    throw failure;
  } finally {
    inquiry.isOpen = false;
  }
}

/** Every reply so far may be out of date. */
export function noteChange() {
  for (const inquiry of inquiries.values()) inquiry.since ??= 'changed';
}

/** What a guest was told stays on screen until the user's own is there. */
export function noteSignIn() {
  for (const inquiry of inquiries.values()) inquiry.since = 'signedIn';
}

/** Nothing that was asked for counts any more, not even what is on its way. */
export const forgetInquiries = () => inquiries.clear();
