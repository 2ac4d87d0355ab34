import type { ApiResponse } from '#/core/http/ApiResponse';
import { HttpError, wasCarriedOut } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { isAccepted } from '#/core/http/isAccepted';
import { notePage } from '#/core/navigation/notePage';

/**
 * Sends what somebody wrote, and tells whether the platform has it, whoever is signed in by then. What
 * follows for its writer is up to `onAccepted`, which also runs when they have left the page.
 */
export async function deliver<Body>(
  call: RequestHandle<Body>,
  onAccepted: (reply: ApiResponse<Body>, isPageInView: boolean) => void,
): Promise<boolean> {
  const isPageInView = notePage();
  const reply = await call.fetchInBackground().catch((failure) => {
    if (wasCarriedOut(failure)) return;
    // Whoever called it off knows.
    throw call.controller.signal.aborted ? new HttpError('canceled') : failure;
  });
  if (!reply) return true;
  if (!isAccepted(reply)) return false;
  onAccepted(reply, isPageInView());
  return true;
}
