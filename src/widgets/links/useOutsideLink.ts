import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { asLink } from '#/platform/asLink';
import { findSafeAddress } from './findSafeAddress';
import { useOpenLink } from './useOpenLink';

/** What makes a view or a text lead out of the app. */
export function useOutsideLink() {
  const { freeMode } = useAppConfig();
  const openLink = useOpenLink();
  return (link: string) => ({
    ...asLink(() => (freeMode ? undefined : findSafeAddress(link))),
    onPress: () => openLink(link),
  });
}
