import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '#/core/navigation/navigationRef';
import { openUrl } from '#/platform/openUrl';
import { findSitePage } from './findSitePage';

/** Opens an address in the app where it has the page, else in the system unless told not to. */
export function openExternalUrl(address?: string, doNotOpenExternal = false) {
  if (!address) return;
  const page = findSitePage(address);
  if (page) {
    const [name, params] = page;
    navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  } else if (!doNotOpenExternal) openUrl(address).catch(console.warn);
}
