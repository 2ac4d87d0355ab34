import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import { useOpenLink } from '#/widgets/links/useOpenLink';
import { storeLink } from './storeLink';

/** The two ways to the new build. A phone that can't open one leaves the page as it is. */
export function useUpdateLinks(appUpdate: AppUpdateInfo | null) {
  const { openUrl } = useOpenUrl();
  const openLink = useOpenLink();
  return {
    openStore: () => void openUrl(storeLink).catch(() => {}),
    openDownload: () => openLink(appUpdate?.target_version_link),
  };
}
