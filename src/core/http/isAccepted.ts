import type { ApiResponse } from './ApiResponse';

/** Whether the server carried a call out. A refusal that it gives a reason for becomes an error. */
export function isAccepted({ status, message }: ApiResponse): boolean {
  if (!status && message) throw new Error(message);
  return status;
}
