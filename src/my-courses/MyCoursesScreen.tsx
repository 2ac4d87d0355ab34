/*
 * Shows the user's courses under a header: a tab bar with the content of the active tab when
 * logged in, a prompt to log in otherwise. `useMyCoursesScreen` holds the state and the handlers;
 * what is left here is the layout and the choice of component for a tab.
 */
import { AppButton, type Theme, useStyledTheme } from 'design-system';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { DownloadsTab } from '#/offline/courses/DownloadsTab';
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { FoldersTab } from './folders/FoldersTab';
import { AllCoursesTab, OrganizationalTab } from './list/AllCoursesTab';
import { NoCoursePicture } from './pictures/NoCoursePicture';
import { MyCoursesTabBar } from './tab-bar/MyCoursesTabBar';
import { type MyCoursesTab, useMyCoursesScreen } from './useMyCoursesScreen';

/**
 * The Record type makes the compiler ask for a component for each tab, so a new tab name doesn't
 * build until it has an entry here.
 */
const contents: Record<MyCoursesTab, ComponentType> = {
  all: AllCoursesTab,
  organizational: OrganizationalTab,
  folders: FoldersTab,
  downloads: DownloadsTab,
};

/** All that the user owns, in inner tabs of which one is there at a time. */
export function MyCoursesScreen() {
  const styles = useStyledTheme(createMyCoursesScreenStyles);
  const { isLoggedIn, activeTab, tabItems, onTabChange, onGoBack, onLoginPress } =
    useMyCoursesScreen();
  // Capitalised because JSX reads a lowercase tag as a built-in element. The tabs are different
  // components, so a change of tab unmounts the old one and drops its local state.
  const Content = contents[activeTab];

  return (
    <>
      <ScreenHeader title={t('common.myCourses')} onBackPress={onGoBack} />
      {isLoggedIn ? (
        <>
          <MyCoursesTabBar value={activeTab} items={tabItems} onChange={onTabChange} />
          <Content />
        </>
      ) : (
        <PagePlaceholder image={<NoCoursePicture />} description={t('common.authPlaceholder')}>
          <AppButton
            title={t('login.loginAccount')}
            size="lg"
            onPress={onLoginPress}
            style={styles.login}
          />
        </PagePlaceholder>
      )}
    </>
  );
}

const createMyCoursesScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    login: { alignSelf: 'stretch', marginTop: spacing.sds_24 },
  });
