/** What is the signed-in user's own: each row opens a screen of the app or a page of the web site. */
export const PROFILE_MENU_ITEMS = [
  { id: 'myCourses', titleKey: 'common.myCourses', icon: 'Book1', action: { screen: 'MyCourses' } },
  {
    id: 'account',
    titleKey: 'profile.accountInfo',
    icon: 'User',
    action: { screen: 'AccountInfo' },
  },
  {
    id: 'downloads',
    titleKey: 'common.myDownloads',
    icon: 'Download',
    action: { screen: 'MyDownloads' },
  },
  {
    id: 'certificates',
    titleKey: 'profile.certificates',
    icon: 'Clipboardcheck',
    action: { screen: 'CertificateList' },
  },
  { id: 'orders', titleKey: 'profile.orders', icon: 'Bag1', action: { screen: 'OrdersHistory' } },
  { id: 'wallet', titleKey: 'profile.myWallet', icon: 'Wallet', action: { screen: 'Wallet' } },
  {
    id: 'favorites',
    titleKey: 'profile.myFavorites',
    icon: 'Bookmark',
    action: { screen: 'Favorite' },
  },
  {
    id: 'quality',
    titleKey: 'profile.garanty',
    icon: 'Counterclockwiseundo',
    action: { page: '/my-account/quality/guarantee' },
  },
  { id: 'support', titleKey: 'profile.support', icon: 'Headphone', action: { screen: 'Support' } },
] as const;

type ProfileMenuEntry = (typeof PROFILE_MENU_ITEMS)[number];
export type ProfileMenuAction = ProfileMenuEntry['action'];

/** Where nothing is sold there are no orders; the store editions have no wallet either. */
export const getProfileMenu = ({
  freeMode,
  isInAppStore,
}: Record<'freeMode' | 'isInAppStore', boolean>) =>
  PROFILE_MENU_ITEMS.filter(
    ({ id }) => !(id === 'wallet' && (freeMode || isInAppStore)) && !(id === 'orders' && freeMode),
  );
