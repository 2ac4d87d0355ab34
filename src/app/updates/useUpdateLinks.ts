/*
 * Gives the press handlers shared by the sheet and the forced screen: one to a store address fixed
 * by the edition, one to the address that the notice names.
 */
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { IS_CAFEBAZAAR, IS_MYKET } from '#/core/http/editions';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import { useOpenLink } from '#/widgets/links/useOpenLink';

const STORE_PACKAGE = 'org.sorvenda.cafebazaar';

/** Where this edition's newest build is had. */
const storeLink = IS_CAFEBAZAAR
  ? `https://cafebazaar.ir/app/${STORE_PACKAGE}`
  : IS_MYKET
    ? `myket://details?id=${STORE_PACKAGE}`
    : 'https://play.google.com/store/apps/details?id=org.sorvenda.app';

/** The two ways to the new build. */
export function useUpdateLinks(appUpdate: AppUpdateInfo | null) {
  const { openUrl } = useOpenUrl();
  const openLink = useOpenLink();
  return {
    // A press has nobody to await the promise, so a failure is caught here and shown as a message.
    openStore: () =>
      void openUrl(storeLink).catch((error) => showErrorMessage(parseErrorMessage(error))),
    // Without a notice this passes undefined on to openLink, which then opens nothing.
    openDownload: () => openLink(appUpdate?.target_version_link),
  };
}
