/*
 * Shows the downloaded courses with a search field and category chips, or a placeholder that leads
 * to the catalogue when there are none. All state lives in `useDownloadsTab`, called once in
 * `DownloadsTab` and passed whole to `Courses`. A press on a card's delete button only stores the
 * course in `deletedCourse`, and that makes the confirmation sheet visible. Closing the sheet
 * clears it again.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { CategoryFilterChips } from '#/widgets/CategoryFilterChips';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { PlaceholderButton } from '#/widgets/PlaceholderButton';
import { DownloadsPicture } from '#/widgets/pictures/DownloadsPicture';
import { SearchPicture } from '#/widgets/pictures/SearchPicture';
import { RecycledList } from '#/widgets/RecycledList';
import { RowGap } from '#/widgets/RowGap';
import { SearchInput } from '#/widgets/SearchInput';
import { DeleteCourseSheet } from '../DeleteCourseSheet';
import { DownloadedCourseCard } from './DownloadedCourseCard';
import { useDownloadsTab } from './useDownloadsTab';

/** The courses that have lessons on the device. */
export function DownloadsTab() {
  const styles = useStyledTheme(createDownloadsTabStyles);
  const page = useDownloadsTab();
  // Undefined while no deletion is asked for. The sheet is then hidden and its `productId` is the
  // mere text 'undefined', so it must not be confirmed in that state.
  const deleted = page.deletedCourse?.product.product;

  return (
    <>
      {page.hasDownloads ? (
        <Courses {...page} />
      ) : (
        <PagePlaceholder
          image={<DownloadsPicture />}
          title={t('profile.downloadsEmptyTitle')}
          description={t('profile.downloadsEmptyDescription')}
          style={styles.empty}
        >
          <PlaceholderButton
            title={t('profile.searchAndDownloadCourse')}
            onPress={page.openCatalogue}
          />
        </PagePlaceholder>
      )}
      <DeleteCourseSheet
        visible={deleted !== undefined}
        productId={String(deleted?.id)}
        title={deleted?.title ?? ''}
        onClose={page.closeDeletion}
      />
    </>
  );
}

/**
 * Rendered only when there is at least one download, so an empty list in here means that the
 * search or the category matched nothing, and it gets its own placeholder. The list's `query`
 * joins both filters into one text, so a change of either changes it. The sizes go in as
 * `extraData` because they arrive after the courses and leave the course objects as they were.
 */
function Courses(page: ReturnType<typeof useDownloadsTab>) {
  const styles = useStyledTheme(createDownloadsTabStyles);
  return (
    <>
      <SearchInput
        value={page.searchQuery}
        onChangeText={page.setSearchQuery}
        placeholder={t('profile.downloadsSearchPlaceholder')}
        style={styles.search}
      />
      <CategoryFilterChips
        categories={page.categories}
        selectedCategoryId={page.selectedCategoryId}
        onSelectCategory={page.setSelectedCategoryId}
      />
      <RecycledList
        query={`${page.selectedCategoryId} ${page.searchQuery}`}
        data={page.filteredCourses}
        keyExtractor={({ product }) => String(product.product.id)}
        extraData={page.sizes}
        renderItem={({ item }) => (
          <DownloadedCourseCard
            course={item}
            totalSize={page.sizes[item.product.product.id]}
            onPress={() => page.openCourse(item)}
            onDeletePress={() => page.askToDelete(item)}
          />
        )}
        ItemSeparatorComponent={RowGap}
        ListEmptyComponent={
          <PagePlaceholder
            image={<SearchPicture />}
            title={t('profile.downloadsSearchNoResult')}
            style={styles.noResult}
          />
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </>
  );
}

/**
 * Both placeholders start a fixed distance from the top. `empty` also sets `justifyContent`, so
 * its content begins there and is not centred.
 */
const createDownloadsTabStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    search: { margin: spacing.sds_16 },
    list: { padding: spacing.sds_16 },
    noResult: { paddingTop: spacing.sds_32 },
    empty: { justifyContent: 'flex-start', paddingTop: spacing.sds_32 },
  });
