import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import type { Failure } from './Failure';

/**
 * Says once why something doesn't come or can't be renewed, where that shows nowhere else. On another
 * page nobody misses it.
 */
export function useFailureMessage(failure: Failure | undefined) {
  const navigation = use(NavigationContext);
  const hasFailed = failure !== undefined;
  useEffect(() => {
    if (hasFailed && (navigation?.isFocused() ?? true)) {
      showErrorMessage(parseErrorMessage(failure));
    }
  }, [hasFailed]);
}
