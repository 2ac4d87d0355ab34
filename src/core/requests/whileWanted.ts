import { HttpError } from '#/core/http/HttpError';
import { notePage } from '#/core/navigation/notePage';
import { storage } from '#/core/storage';

/**
 * Hands on what some work comes to if the page in view is still the same. The work itself is finished
 * either way; whoever waits for it gets a cancelled call, over which `useAction` passes in silence.
 */
export const whileInView = <Result>(work: Promise<Result>) => handOnIf(notePage(), work);

/** The same, if nobody has signed in or out meanwhile. */
export function whileSamePerson<Result>(work: Promise<Result>) {
  const [token] = storage.getToken() ?? [];
  return handOnIf(() => storage.getToken()?.[0] === token, work);
}

async function handOnIf<Result>(isWanted: () => boolean, work: Promise<Result>): Promise<Result> {
  const [outcome] = await Promise.allSettled([work]);
  if (!isWanted()) throw new HttpError('canceled');
  if (outcome.status === 'rejected') throw outcome.reason;
  return outcome.value;
}
