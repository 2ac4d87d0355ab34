/*
 * Lets the user tick courses from a paged list and add them to the folder named by the route. The
 * screen keeps no state of its own: `useAddCoursesToFolderScreen` supplies the request, the shown
 * page, the ticked ids and the handlers. A tick goes to `onToggleSelect` and returns as new
 * `selectedIds`, which the rows and the footer both read.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { MyCourseListItem } from '#/catalogue/cards/MyCourseListItem';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { Pagination } from '#/widgets/older-kit/Pagination';
import { RecycledList } from '#/widgets/RecycledList';
import { RowGap } from '#/widgets/RowGap';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { useFootBar } from '#/widgets/useFootBar';
import { MyCoursesEmptyState } from '../list/MyCoursesEmptyState';
import { useAddCoursesToFolderScreen } from './useAddCoursesToFolderScreen';

/** Ticks courses for a folder, page by page. */
export function AddCoursesToFolderScreen({ route }: ScreenProps<'AddCoursesToFolder'>) {
  const styles = useStyledTheme(createAddCoursesToFolderScreenStyles);
  // Everything below hangs on this folder id, as the ticks are kept for each folder separately.
  const page = useAddCoursesToFolderScreen(route.params.folderId);

  // The list needs `extraData` because a tick changes `selectedIds` but not `products`, and rows
  // would otherwise keep their old look. Pressing a row and pressing its tick call the same
  // handler. The footer stands outside AwaitedContent, so the count and the button don't depend on
  // the state of the request. `useFootBar` is a hook called within the markup: that part must stay
  // unconditional, or the order of hooks would change between renders.
  return (
    <>
      <ScreenHeader title={t('folders.addToFolderTitle')} onBackPress={page.onGoBack} />
      <AwaitedContent {...page.request}>
        {page.hasNoCourses ? (
          <MyCoursesEmptyState />
        ) : (
          <RecycledList
            query={page.shownPage}
            data={page.products}
            keyExtractor={({ id }) => String(id)}
            extraData={page.selectedIds}
            renderItem={({ item }) => (
              <MyCourseListItem
                item={item}
                folderAction="select"
                isSelected={page.selectedIds.includes(item.id)}
                hideProgress
                hideFooterAction
                onPressOverride={page.onToggleSelect}
                onFolderActionPress={page.onToggleSelect}
              />
            )}
            ItemSeparatorComponent={RowGap}
            ListFooterComponent={
              <View style={styles.pages}>
                <Pagination {...page.pager} />
              </View>
            }
            contentContainerStyle={styles.list}
          />
        )}
      </AwaitedContent>
      <View {...useFootBar()} style={styles.footer}>
        <AppText variant="Body_sm" color="secondary" style={styles.count}>
          {page.selectedCount > 0
            ? t('folders.coursesSelected', { n: page.selectedCount })
            : t('folders.selectDesiredCourse')}
        </AppText>
        <AppButton
          title={t('folders.confirmAndAdd')}
          size="lg"
          disabled={page.selectedCount === 0}
          inProgress={page.submitting}
          onPress={page.onConfirm}
          style={styles.confirm}
        />
      </View>
    </>
  );
}

/**
 * The count takes all the width that the button leaves, so the button keeps its place when the
 * text changes from the hint to a number.
 */
const createAddCoursesToFolderScreenStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    list: { padding: spacing.sds_16 },
    pages: { alignItems: 'center', marginTop: spacing.sds_16 },
    footer: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_12,
      borderTopWidth: 1,
      borderColor: color.border.divider,
    },
    count: { flex: 1 },
    confirm: { minWidth: 140 },
  });
