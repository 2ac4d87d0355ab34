import { useRef, useState } from 'react';
import { HttpError, isCanceled, readUntold } from '#/core/http/HttpError';
import { parseErrorMessage, showErrorMessage, withdrawMessage } from '#/core/messages';
import { useLatestCallback } from '#/core/useLatestCallback';
import { type FailureReport, reportFailure } from '#/platform/crashReport';
import { renewReplies } from './renewals';
import { whileInView } from './whileWanted';

interface ActionOptions<Args extends unknown[]> {
  /** What the crash report of a failure says; without it none is sent. */
  report?: FailureReport | ((...args: Args) => FailureReport);
  /** Takes the failure in place of the snack while its page is in view; with null nobody hears of it. */
  onError?: ((error: unknown) => void) | null;
}

/**
 * Something that the user starts: one run at a time, and a failure becomes a text on screen.
 * What follows a `fetch()` in it runs only while its page is in view and the same person signed in;
 * other waits, for a picker or for shared state, are bound so by `whileInView`. A change that fails is
 * told all the same, wherever that person is by then.
 * `run` gives the action's result, or nothing when it failed, was left or was running already.
 */
export function useAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  { report, onError }: ActionOptions<Args> = {},
) {
  const [isRunning, setIsRunning] = useState(false);
  const isBusy = useRef(false);
  const failureMessage = useRef<ReturnType<typeof showErrorMessage>>(undefined);

  const run = useLatestCallback(async (...args: Args): Promise<Result | undefined> => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    // Beside what a second try brings, the failure of the first would say that it failed, too.
    withdrawMessage(failureMessage.current);
    const start = async () => action(...args);
    const [outcome] = await Promise.allSettled([whileInView(start())]);
    isBusy.current = false;
    setIsRunning(false);
    if (outcome.status === 'fulfilled') return outcome.value;

    const isLeft = isCanceled(outcome.reason);
    // What it changed all the same shows where the user is now.
    if (isLeft) renewReplies();
    const error = readUntold(outcome.reason);
    if (!error) return;
    if (report) {
      reportFailure(withoutReply(error), typeof report === 'function' ? report(...args) : report);
    }
    if (onError && !isLeft) onError(error);
    else if (onError !== null) {
      failureMessage.current = showErrorMessage(parseErrorMessage(error));
    }
  });

  return { run, isRunning };
}

/** What a call brought back may hold secrets; its status and the server's words are enough to report. */
const withoutReply = (error: unknown) =>
  error instanceof HttpError ? new Error(`${error.error.code} ${error.message}`) : error;
