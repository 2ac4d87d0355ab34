import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { findSafeAddress } from './findSafeAddress';

/** Opens a page outside the app, a number or a mail address. */
export function useOpenLink() {
  const { openUrl } = useOpenUrl();
  return (link: string) => {
    const address = findSafeAddress(link);
    if (address) openUrl(address).catch((error) => console.warn('Link error:', error));
  };
}
