import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { parseErrorMessage, showErrorMessage, showInfoMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { t } from '#/texts/t';
import { useIsFavorite, useNoteFavorite } from './favoriteChanges';

export interface FavoriteEvents {
  /** Takes the outcome in place of the server's message. */
  onSuccess?: (isFavorite: boolean, message: string) => void;
  /** Takes the failure in place of the snack. */
  onError?: (failure: unknown) => void;
}

const showOutcome = (_: boolean, message: string) => showInfoMessage(message);
const showFailure = (failure: unknown) => showErrorMessage(parseErrorMessage(failure));

/** Whether a course is among the user's favourites, and the switch for it. */
export function useFavorite(
  productId: number,
  recorded: boolean,
  { onSuccess = showOutcome, onError = showFailure }: FavoriteEvents = {},
) {
  const { isLoggedIn } = useAuth();
  const isFavorite = useIsFavorite(productId, recorded);
  const noteFavorite = useNoteFavorite();

  /** Other pages show the bookmark, too: it turns even when this one was left. */
  async function switchOver() {
    const call = isFavorite ? courseApi.unfav(productId) : courseApi.fav(productId);
    const reply = await call.fetchInBackground();
    if (reply.status) noteFavorite(productId, !isFavorite);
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
