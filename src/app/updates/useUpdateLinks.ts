import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import { storeLink } from './storeLink';

/** The two ways to the new build. A phone that can't open one leaves the page as it is. */
export function useUpdateLinks(appUpdate: AppUpdateInfo | null) {
  const { openUrl } = useOpenUrl();
  const open = (url: string | undefined) => {
    if (url) openUrl(url).catch(() => {});
  };
  return {
    openStore: () => open(storeLink),
    openDownload: () => open(appUpdate?.target_version_link),
  };
}
