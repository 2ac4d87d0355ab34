import { useEffect } from 'react';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import type { Failure } from './Failure';

/** Says once why something doesn't come or can't be renewed, where that shows nowhere else. */
export function useFailureMessage(failure: Failure | undefined) {
  const hasFailed = failure !== undefined;
  useEffect(() => {
    if (hasFailed) showErrorMessage(parseErrorMessage(failure));
  }, [hasFailed]);
}
