import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { completeAddress } from './completeAddress';

const SAFE_ADDRESS = /^(https?|tel|mailto):/i;

/** Opens a page outside the app, a number or a mail address; others, as in the server's HTML, could start anything. */
export function useOpenLink() {
  const { openUrl } = useOpenUrl();
  return (link: string) => {
    const address = completeAddress(link);
    if (SAFE_ADDRESS.test(address)) {
      openUrl(address).catch((error) => console.warn('Link error:', error));
    }
  };
}
