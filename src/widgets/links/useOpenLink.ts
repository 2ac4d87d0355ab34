import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { openLink } from './openLink';

/** Opens what leads out of the app, unless free mode forbids it. */
export function useOpenLink() {
  const { freeMode } = useAppConfig();
  return (link?: string) => {
    if (!freeMode) openLink(link);
  };
}
