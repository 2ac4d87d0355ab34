import { useOpenUrl } from '#/core/appConfig/useOpenUrl';

const SAFE_ADDRESS = /^(https?|tel|mailto):/i;

/** Opens the links of the server's HTML outside the app; other addresses could start anything. */
export function useHtmlLink() {
  const { openUrl } = useOpenUrl();
  return (address: string) => {
    if (SAFE_ADDRESS.test(address)) openUrl(address).catch(console.warn);
  };
}
