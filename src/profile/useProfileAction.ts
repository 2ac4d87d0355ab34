import { parseErrorMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { showMessageAtTop } from './showMessageAtTop';

/** What the user does on the profile's pages, which tell of a failure where they tell the rest. */
export const useProfileAction = <Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
) => useAction(action, { onError: (error) => showMessageAtTop(parseErrorMessage(error)) });
