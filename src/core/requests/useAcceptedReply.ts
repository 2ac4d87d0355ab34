import { useState } from 'react';
import type { ApiResponse } from '#/core/http/ApiResponse';

/** The newest reply that was no refusal: what a page shows stays when the platform refuses to renew it. */
export function useAcceptedReply<Body>(reply: ApiResponse<Body> | undefined) {
  const [accepted, setAccepted] = useState<ApiResponse<Body>>();
  const newest = reply && !reply.status ? accepted : reply;
  if (newest !== accepted) setAccepted(newest);
  return newest;
}
