import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import { openOutside } from '#/core/openOutside';
import { findSafeAddress } from './findSafeAddress';

/** Opens a page outside the app, a number or a mail address, whoever wrote the link. */
export function openLink(link?: string) {
  const address = findSafeAddress(link);
  if (address) openOutside(address).catch((error) => showErrorMessage(parseErrorMessage(error)));
}
