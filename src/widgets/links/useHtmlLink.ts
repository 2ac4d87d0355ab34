import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { completeAddress } from './completeAddress';

const SAFE_ADDRESS = /^(https?|tel|mailto):/i;

/** Opens the links of the server's HTML outside the app; other addresses could start anything. */
export function useHtmlLink() {
  const { openUrl } = useOpenUrl();
  return (link: string) => {
    const address = completeAddress(link);
    if (SAFE_ADDRESS.test(address)) {
      openUrl(address).catch((error) => console.warn('HTML link error:', error));
    }
  };
}
