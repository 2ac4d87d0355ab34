import type { Banner } from '#/catalogue/homeApi';
import { withoutNulls } from '#/core/http/withoutNulls';
import { ScreenKeys } from '#/core/navigation/ScreenKeys';
import type { Destination } from '#/core/navigation/useAppNavigation';

const APP_LINK = 'app:';

/** A route of the app, an outside address, or null for a route that the app lacks. Throws when unreadable. */
export function readBannerLink({ url }: Banner): Destination | string | null {
  if (url === undefined) throw new Error('The banner has no link');
  if (!url.startsWith(APP_LINK)) return url;

  const { screenKey, params } = JSON.parse(url.slice(APP_LINK.length));
  return Object.hasOwn(ScreenKeys, screenKey)
    ? ([screenKey, withoutNulls(params)] as Destination)
    : null;
}
