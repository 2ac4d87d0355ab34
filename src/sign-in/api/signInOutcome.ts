import type { ApiResponse } from '#/core/http/ApiResponse';
import { accepted } from '#/core/http/accepted';
import { HttpError, isCanceled } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { isRecord } from '#/core/http/isRecord';
import type { AuthResult } from '#/core/records/AuthResult';
import { whileInView } from '#/core/requests/whileWanted';
import { noteAttempt } from './noteAttempt';

/** What a sign-in call came to: a reply, or the error that it ended in. */
type SignInOutcome = ApiResponse<{ data: AuthResult }> | HttpError;

/** Of a sign-in that waits until the account is signed out on another device. */
interface HeldBackSignIn {
  /** Marks it by being there, whatever it says. */
  is_verified?: unknown;
  temp_id?: string;
}

/**
 * Sends a call that signs in under a name. Whoever has left its page hears of nothing but this: that they
 * were let in, which uses their code up. But somebody else may be signing in by then.
 */
export async function outcomeOf(
  name: string,
  call: RequestHandle<{ data: AuthResult }>,
): Promise<SignInOutcome> {
  const isLatest = noteAttempt(name);
  const reply = call.fetchInBackground();
  const outcome = await whileInView(reply).catch((failure: HttpError) => failure);
  if (!isCanceled(outcome) || !isLatest()) return outcome;
  return reply.then(
    (late) => (late.status ? late : outcome),
    () => outcome,
  );
}

function readHeldBack(outcome: SignInOutcome): HeldBackSignIn {
  const data = outcome instanceof HttpError ? outcome.error.data : outcome.data;
  return isRecord(data) ? data : {};
}

/** Whether the account is signed in on as many devices as it may be. */
export const isDeviceLimit = (outcome: SignInOutcome): boolean =>
  outcome instanceof HttpError
    ? outcome.error.code === 409
    : !outcome.status && 'is_verified' in readHeldBack(outcome);

/** The id by which a sign-in that met the limit on devices can be completed. */
export const heldBackIdOf = (outcome: SignInOutcome): string | undefined =>
  isDeviceLimit(outcome) ? readHeldBack(outcome).temp_id : undefined;

/** Who is signed in now. A reply that lacks the token or the person signed nobody in, whatever it says. */
export function authResultOf(outcome: SignInOutcome): AuthResult {
  if (outcome instanceof HttpError) throw outcome;
  const { data } = accepted(outcome);
  // Stored as a text, it wouldn't be found again as a number.
  const id = Number(data?.user?.id);
  if (!data?.token || !id) throw new Error();
  return { token: data.token, user: { id } };
}
