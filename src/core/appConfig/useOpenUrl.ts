import { openUrl } from '#/platform/openUrl';
import { useAppConfig } from './useAppConfig';

const openNothing = async () => {};

/** Opens an outside address, unless free mode forbids it. */
export function useOpenUrl(): { openUrl(url: string): Promise<void>; freeMode: boolean } {
  const { freeMode } = useAppConfig();
  return { openUrl: freeMode ? openNothing : openUrl, freeMode };
}
