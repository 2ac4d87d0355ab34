import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '#/core/navigation/navigationRef';
import { findSitePage } from './findSitePage';
import { openLink } from './openLink';

/** Opens an address in the app where it has the page, else outside it unless told not to. */
export function openExternalUrl(address?: string, doNotOpenExternal = false) {
  if (!address) return;
  const page = findSitePage(address);
  if (page) {
    const [name, params] = page;
    navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  } else if (!doNotOpenExternal) openLink(address);
}
