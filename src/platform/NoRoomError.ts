/*
 * An error whose message is looked up in the app's texts when it is made.
 */
import { t } from '#/texts/t';

export class NoRoomError extends Error {
  override message = t('errors.noRoom');
}
