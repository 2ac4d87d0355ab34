import { useState } from 'react';
import type { ApiResponse } from '#/core/http/ApiResponse';

/**
 * The newest reply that was no refusal: what a page shows stays when the platform refuses to renew it,
 * as long as it is about the same subject.
 */
export function useAcceptedReply<Body>(reply: ApiResponse<Body> | undefined, subject?: unknown) {
  const [shown, setShown] = useState<{ subject: unknown; reply?: ApiResponse<Body> }>({ subject });
  const former = shown.subject === subject ? shown.reply : undefined;
  const newest = reply && !reply.status ? former : reply;
  if (newest !== shown.reply || subject !== shown.subject) setShown({ subject, reply: newest });
  return newest;
}
