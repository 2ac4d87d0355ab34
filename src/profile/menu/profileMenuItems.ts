import type { IconName } from 'design-system';
import { WEBSITE_HOST } from '#/core/websiteHost';
import type { PlainTextKey } from '#/texts/t';

export type ProfileMenuAction =
  | { type: 'tab'; screen: 'MyCourses' }
  | {
      type: 'screen';
      screen:
        | 'AccountInfo'
        | 'MyDownloads'
        | 'CertificateList'
        | 'OrdersHistory'
        | 'Wallet'
        | 'Favorite'
        | 'Support';
    }
  | { type: 'url'; url: string };

export interface ProfileMenuEntry {
  id: string;
  titleKey: PlainTextKey;
  icon: IconName;
  action: ProfileMenuAction;
}

/** What is the signed-in user's own. */
export const PROFILE_MENU_ITEMS: readonly ProfileMenuEntry[] = [
  {
    id: 'myCourses',
    titleKey: 'common.myCourses',
    icon: 'Book1',
    action: { type: 'tab', screen: 'MyCourses' },
  },
  {
    id: 'account',
    titleKey: 'profile.accountInfo',
    icon: 'User',
    action: { type: 'screen', screen: 'AccountInfo' },
  },
  {
    id: 'downloads',
    titleKey: 'common.myDownloads',
    icon: 'Download',
    action: { type: 'screen', screen: 'MyDownloads' },
  },
  {
    id: 'certificates',
    titleKey: 'profile.certificates',
    icon: 'Clipboardcheck',
    action: { type: 'screen', screen: 'CertificateList' },
  },
  {
    id: 'orders',
    titleKey: 'profile.orders',
    icon: 'Bag1',
    action: { type: 'screen', screen: 'OrdersHistory' },
  },
  {
    id: 'wallet',
    titleKey: 'profile.myWallet',
    icon: 'Wallet',
    action: { type: 'screen', screen: 'Wallet' },
  },
  {
    id: 'favorites',
    titleKey: 'profile.myFavorites',
    icon: 'Bookmark',
    action: { type: 'screen', screen: 'Favorite' },
  },
  {
    id: 'quality',
    titleKey: 'profile.garanty',
    icon: 'Counterclockwiseundo',
    action: { type: 'url', url: `https://${WEBSITE_HOST}/my-account/quality/guarantee` },
  },
  {
    id: 'support',
    titleKey: 'profile.support',
    icon: 'Headphone',
    action: { type: 'screen', screen: 'Support' },
  },
];

/** Where nothing is sold there are no orders; the store editions have no wallet either. */
export const getProfileMenu = ({
  freeMode,
  isInAppStore,
}: Record<'freeMode' | 'isInAppStore', boolean>) =>
  PROFILE_MENU_ITEMS.filter(
    ({ id }) => !(id === 'wallet' && (freeMode || isInAppStore)) && !(id === 'orders' && freeMode),
  );
