import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { createRunMemory } from '#/core/createRunMemory';
import { parseErrorMessage, showErrorMessage, showInfoMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { t } from '#/texts/t';

/**
 * What the user changed, beside the flag that the course's record had then. Lists keep their records
 * and rows are recycled: a card that scrolls back in finds its bookmark here, until a newer record
 * says otherwise.
 */
const changes = createRunMemory<{ recorded: boolean; chosen: boolean }>();

export interface FavoriteEvents {
  /** Takes the outcome in place of the server's message. */
  onSuccess?: (isFavorite: boolean, message: string) => void;
  /** Takes the failure in place of the snack. */
  onError?: (failure: unknown) => void;
}

/** Whether a course is among the user's favourites, and the switch for it. */
export function useFavorite(
  productId: number,
  recorded: boolean,
  {
    onSuccess = (_, message) => message && showInfoMessage(message),
    onError = (failure) => showErrorMessage(parseErrorMessage(failure)),
  }: FavoriteEvents = {},
) {
  const { isLoggedIn, userId } = useAuth();
  const key = `${userId} ${productId}`;
  const change = changes.useValue(key);
  const isFavorite = change?.recorded === recorded ? change.chosen : recorded;

  /** Other pages show the bookmark, too: it turns even when this one was left. */
  async function switchOver() {
    const call = isFavorite ? courseApi.unfav(productId) : courseApi.fav(productId);
    const reply = await call.fetchInBackground();
    if (reply.status) changes.set(key, { recorded, chosen: !isFavorite });
    return reply;
  }

  const { run, isRunning } = useAction(
    async () => {
      const { status, message = '' } = await whileInView(switchOver());
      if (status) onSuccess(!isFavorite, message);
      else if (message) onError(message);
    },
    { onError },
  );

  const toggle = () => {
    if (isLoggedIn) run();
    else showInfoMessage(t('errors.loginForFavorite'));
  };
  return { isFavorite, isRunning, toggle };
}
