import type { ApiResponse } from './ApiResponse';

/** The reply of a call that the server carried out; a refusal becomes an error with the server's words. */
export function accepted<Body>(reply: ApiResponse<Body>): ApiResponse<Body> {
  if (!reply.status) throw new Error(reply.message);
  return reply;
}
