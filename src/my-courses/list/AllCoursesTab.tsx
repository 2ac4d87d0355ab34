import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { MyCourseListItem } from '#/catalogue/cards/MyCourseListItem';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { Pagination } from '#/widgets/older-kit/Pagination';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { SearchPicture } from '#/widgets/pictures/SearchPicture';
import { RecycledList } from '#/widgets/RecycledList';
import { RowGap } from '#/widgets/RowGap';
import { AddToFolderSheet } from '../add-to-folder/AddToFolderSheet';
import { CourseControls } from './CourseControls';
import type { CourseListMode } from './courseSearch';
import { MyCoursesEmptyState } from './MyCoursesEmptyState';
import { OrganizationalEmptyState } from './OrganizationalEmptyState';
import { useAllCoursesTab } from './useAllCoursesTab';

/** The user's courses, page by page: all of them, or those that an organisation gave. */
export function AllCoursesTab({ mode = 'all' }: { mode?: CourseListMode }) {
  const tab = useAllCoursesTab(mode);

  return (
    <>
      {!tab.isAccountEmpty && <CourseControls tab={tab} />}
      <Courses tab={tab} />
      <AddToFolderSheet productId={tab.productIdToAddToFolder} onClose={tab.onCloseAddToFolder} />
    </>
  );
}

export const OrganizationalTab = () => <AllCoursesTab mode="organization" />;

function Courses({ tab }: { tab: ReturnType<typeof useAllCoursesTab> }) {
  const styles = useStyledTheme(createAllCoursesTabStyles);

  if (!tab.loaded) return <AwaitedContent {...tab.request} />;
  if (tab.isAccountEmpty) {
    return tab.isOrganization ? <OrganizationalEmptyState /> : <MyCoursesEmptyState />;
  }
  if (tab.showSearchEmpty) {
    return <PagePlaceholder image={<SearchPicture />} title={t('myCourses.searchNoResult')} />;
  }
  return (
    <>
      {tab.isPageLoading ? (
        <PageSpinner />
      ) : (
        <RecycledList
          query={JSON.stringify(tab.query)}
          data={tab.products}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <MyCourseListItem item={item} onAddToFolder={tab.onAddToFolder} />
          )}
          ItemSeparatorComponent={RowGap}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        />
      )}
      {tab.totalPages > 1 && (
        <View style={styles.pages}>
          <Pagination {...tab.pager} />
        </View>
      )}
    </>
  );
}

const createAllCoursesTabStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    list: { paddingHorizontal: spacing.sds_16, paddingBottom: spacing.sds_16 },
    pages: {
      alignItems: 'center',
      paddingVertical: spacing.sds_8,
      borderTopWidth: 1,
      borderColor: color.border.divider,
    },
  });
