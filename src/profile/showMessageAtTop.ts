import { showInfoMessage } from '#/core/messages';
import { isUndoOffered } from '#/core/toasts';

/** The profile's forms reach down to the keyboard: what became of them is told above. */
export const showMessageAtTop = (text: string) =>
  // What can be taken back stays within reach.
  showInfoMessage(text, { position: isUndoOffered() ? 'bottom' : 'top' });
