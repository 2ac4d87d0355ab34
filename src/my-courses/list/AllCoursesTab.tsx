/*
 * Shows the user's courses with a search field above, order and filters in the list's header, and
 * page numbers below. `useAllCoursesTab` is called once per tab, and its result is passed down, so
 * that the field, the controls, the rows and the pager work on the same query. A new choice
 * changes that query, and with it the products that come back. An account without courses gets an
 * empty state in place of the whole page.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { MyCourseListItem } from '#/catalogue/cards/MyCourseListItem';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { DelayedSearchInput } from '#/widgets/DelayedSearchInput';
import { Pagination } from '#/widgets/older-kit/Pagination';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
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
  const styles = useStyledTheme(createAllCoursesTabStyles);

  // `isAccountEmpty` is true only for a loaded list that nothing narrowed. A search without
  // results therefore doesn't end up here, and keeps its field and controls so that it can be
  // changed.
  if (tab.isAccountEmpty) {
    return tab.isOrganization ? <OrganizationalEmptyState /> : <MyCoursesEmptyState />;
  }
  // `visit` grows by one whenever the tab is left. As the `key`, it mounts the search field anew,
  // which drops the typed text at the same time as the hook resets the query. Without it, the
  // field could show a word that is no longer searched for.
  return (
    <>
      <DelayedSearchInput
        key={tab.visit}
        placeholder={t('myCourses.searchPlaceholder')}
        onSearch={tab.onSearch}
        style={styles.search}
      />
      <Courses tab={tab} />
      <AddToFolderSheet productId={tab.productIdToAddToFolder} onClose={tab.onCloseAddToFolder} />
    </>
  );
}

/**
 * A component of its own that needs no props. It mounts a separate `AllCoursesTab`, so its search,
 * order and page are not shared with the tab of all courses.
 */
export const OrganizationalTab = () => <AllCoursesTab mode="organization" />;

/**
 * Takes the hook's result rather than calling the hook, which would start a second, unrelated
 * state.
 */
function Courses({ tab }: { tab: ReturnType<typeof useAllCoursesTab> }) {
  const styles = useStyledTheme(createAllCoursesTabStyles);

  // While another page loads, the list gets no rows, so the old page's courses go and the empty
  // component shows the loading instead; hence `isPageLoading` is added to `isLoading` there. The
  // query goes in as a string because `toQuery` builds a new object on each render, while equal
  // queries give equal strings. The pager is left out when there is just one page.
  return (
    <>
      <RecycledList
        query={JSON.stringify(tab.query)}
        data={tab.isPageLoading ? [] : tab.products}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <MyCourseListItem item={item} onAddToFolder={tab.onAddToFolder} />
        )}
        ItemSeparatorComponent={RowGap}
        // Above the list they would leave it no room in half a screen.
        ListHeaderComponent={<CourseControls tab={tab} />}
        ListHeaderComponentStyle={styles.controls}
        ListEmptyComponent={
          <AwaitedContent {...tab.request} isLoading={tab.request.isLoading || tab.isPageLoading}>
            {tab.showSearchEmpty && (
              <PagePlaceholder
                image={<SearchPicture width={180} height={180} />}
                title={t('myCourses.searchNoResult')}
              />
            )}
          </AwaitedContent>
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
      {tab.totalPages > 1 && (
        <View style={styles.pages}>
          <Pagination {...tab.pager} />
        </View>
      )}
    </>
  );
}

/**
 * `list` pads its content by `sds_16` on both sides, and the same amount as a negative margin on
 * `controls` takes the header back to the edges. The two must change together. `flexGrow` lets
 * short content fill the list's height.
 */
const createAllCoursesTabStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    search: {
      marginTop: spacing.sds_12,
      marginBottom: spacing.sds_8,
      marginHorizontal: spacing.sds_16,
    },
    list: { flexGrow: 1, paddingHorizontal: spacing.sds_16, paddingBottom: spacing.sds_16 },
    // The strip of categories runs from edge to edge.
    controls: { marginHorizontal: -spacing.sds_16 },
    pages: {
      alignItems: 'center',
      paddingVertical: spacing.sds_8,
      borderTopWidth: 1,
      borderColor: color.border.divider,
    },
  });
