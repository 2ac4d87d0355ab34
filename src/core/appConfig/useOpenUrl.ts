import { openOutside } from '#/core/openOutside';
import { useAppConfig } from './useAppConfig';

const openNothing = async () => {};

/** Opens an outside address as it is, unless free mode forbids it. What others wrote goes through `useOpenLink`. */
export function useOpenUrl(): { openUrl(url: string): Promise<void>; freeMode: boolean } {
  const { freeMode } = useAppConfig();
  return { openUrl: freeMode ? openNothing : openOutside, freeMode };
}
