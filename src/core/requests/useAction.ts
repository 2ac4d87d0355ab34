import { useRef, useState } from 'react';
import { HttpError } from '#/core/http/HttpError';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import { useLatestCallback } from '#/core/useLatestCallback';
import { type FailureReport, reportFailure } from '#/platform/crashReport';

interface ActionOptions {
  /** What the crash report of a failure says; without it none is sent. */
  report?: FailureReport;
  /** Takes the failure in place of the snack. */
  onError?: (error: unknown) => void;
}

/**
 * Something that the user starts: one run at a time, and a failure becomes a text on screen.
 * `run` gives the action's result, or nothing when it failed or was running already.
 */
export function useAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  { report, onError = showFailure }: ActionOptions = {},
) {
  const [isRunning, setIsRunning] = useState(false);
  const isBusy = useRef(false);

  const run = useLatestCallback(async (...args: Args): Promise<Result | undefined> => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    try {
      return await action(...args);
    } catch (error) {
      if (report) reportFailure(withoutReply(error), report);
      onError(error);
    } finally {
      isBusy.current = false;
      setIsRunning(false);
    }
  });

  return { run, isRunning };
}

const showFailure = (error: unknown) => showErrorMessage(parseErrorMessage(error));

/** What a call brought back may hold secrets; its status and the server's words are enough to report. */
const withoutReply = (error: unknown) =>
  error instanceof HttpError ? new Error(`${error.error.code} ${error.message}`) : error;
