import type { Banner } from '#/catalogue/homeApi';
import { findAddress } from '#/core/navigation/linkTable';
import { findSafeAddress } from '#/widgets/links/findSafeAddress';
import { readBannerLink } from './readBannerLink';

/** Where a banner leads, if that has an address. */
export function findBannerAddress(banner: Banner): string | undefined {
  try {
    const link = readBannerLink(banner);
    if (typeof link === 'string') return findSafeAddress(link);
    return link ? findAddress(link) : undefined;
  } catch {
    // A press reports it.
    return undefined;
  }
}
