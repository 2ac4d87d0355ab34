/*
 * Holds the state behind a screen of course tabs: which tab is active, and whether the
 * organizational one is offered. The route can ask for the downloads tab through `inOfflineMode`,
 * while a request made for the current user decides on the organizational tab.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import type { TabParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import type { TabItem } from './tab-bar/MyCoursesTabItem';

export type MyCoursesTab = 'all' | 'organizational' | 'folders' | 'downloads';

const tabs: TabItem<MyCoursesTab>[] = [
  { id: 'all', label: t('myCourses.tabs.allCourses'), icon: 'VideoFolderPlayRight' },
  { id: 'organizational', label: t('myCourses.tabs.organizational'), icon: 'Bag' },
  { id: 'folders', label: t('myCourses.tabs.myFolders'), icon: 'FolderOpen' },
  { id: 'downloads', label: t('myCourses.tabs.myDownloads'), icon: 'Download' },
];

export function useMyCoursesScreen() {
  const { isLoggedIn, userId } = useAuth();
  const navigation = useAppNavigation();
  const { params } = useRoute<RouteProp<TabParams, 'MyCourses'>>();
  const inOfflineMode = params?.inOfflineMode ?? false;
  const [activeTab, setActiveTab] = useState<MyCoursesTab>(inOfflineMode ? 'downloads' : 'all');
  const [hasOrganizational, setHasOrganizational] = useState(false);

  useEffect(() => {
    // The initial state covers the first mount; this effect covers a screen that is already
    // mounted when the param arrives. Clearing the param runs the effect once more with `false`,
    // and this return then leaves the tab as it is.
    if (!inOfflineMode) return;
    setActiveTab('downloads');
    // Asked for again, it is to act again.
    navigation.setParams({ inOfflineMode: undefined });
  }, [inOfflineMode]);

  useEffect(() => {
    // An answer for an earlier user may arrive after `userId` has changed. The cleanup turns that
    // run's flag off, and `offer` then drops the answer.
    let isCurrent = true;
    const offer = (isOffered: boolean) => {
      if (!isCurrent) return;
      setHasOrganizational(isOffered);
      // If the organizational tab goes away while it is active, the choice falls back to `all`;
      // otherwise `activeTab` would name a tab that `tabItems` lacks.
      if (!isOffered) setActiveTab((tab) => (tab === 'organizational' ? 'all' : tab));
    };
    // A failed request counts as having no such courses.
    if (userId === null) offer(false);
    else hasOrganizationalCourses().then(offer, () => offer(false));
    return () => {
      isCurrent = false;
    };
  }, [userId]);

  return {
    isLoggedIn,
    activeTab,
    tabItems: tabs.filter(({ id }) => id !== 'organizational' || hasOrganizational),
    onTabChange: setActiveTab,
    onGoBack: () => navigation.navigate('Home'),
    onLoginPress: () => navigation.navigate('AuthStack'),
  };
}

/**
 * One product is enough to know whether there are any, hence the limit of 1. A falsy status or a
 * missing list gives `false`.
 */
async function hasOrganizationalCourses(): Promise<boolean> {
  const query = { page: 1, limit: 1, type: 'organization' };
  const { status, data } = await userApi.getProducts(query).fetchInBackground();
  return status && Boolean(data?.products?.length);
}
