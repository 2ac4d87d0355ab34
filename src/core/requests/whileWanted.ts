import type { ApiResponse } from '#/core/http/ApiResponse';
import { HttpError, readUntold } from '#/core/http/HttpError';
import { notePage } from '#/core/navigation/notePage';
import { storage } from '#/core/storage';

/**
 * Hands on what some work comes to if the page in view is still the same. The work itself is finished
 * either way; whoever waits for it gets a cancelled call, after which nothing more happens to the page.
 * Work that failed goes along as its cause: `useAction` tells it to whoever did it, wherever they are.
 */
export const whileInView = <Result>(work: Promise<Result>) =>
  handOnIf(
    notePage(),
    work,
    (outcome) => new HttpError('canceled', '', {}, { cause: findFailure(outcome) }),
  );

/** The same for what only reads: once its page was left, nobody misses it. */
export const readWhileInView = <Result>(work: Promise<Result>) => handOnIf(notePage(), work);

/**
 * The same if nobody has signed in or out meanwhile: the next person hears nothing of the former one.
 * What has been carried out stays so: `wasCarriedOut` tells it from the cancelled call.
 */
export function whileSamePerson<Result>(
  work: Promise<Result>,
  isCarriedOut: (result: Result) => boolean,
) {
  const [token] = storage.getToken() ?? [];
  return handOnIf(
    () => storage.getToken()?.[0] === token,
    work,
    (outcome) =>
      new HttpError('canceled', '', {
        isCarriedOut: outcome.status === 'fulfilled' && isCarriedOut(outcome.value),
      }),
  );
}

async function handOnIf<Result>(
  isWanted: () => boolean,
  work: Promise<Result>,
  cancel: (outcome: PromiseSettledResult<Result>) => HttpError = () => new HttpError('canceled'),
): Promise<Result> {
  const [outcome] = await Promise.allSettled([work]);
  if (!isWanted()) throw cancel(outcome);
  if (outcome.status === 'rejected') throw outcome.reason;
  return outcome.value;
}

function findFailure(outcome: PromiseSettledResult<unknown>): unknown {
  if (outcome.status === 'rejected') return readUntold(outcome.reason);
  const reply = outcome.value as Partial<ApiResponse> | undefined;
  return reply?.status === false ? new Error(reply.message) : undefined;
}
