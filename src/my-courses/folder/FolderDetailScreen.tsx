/*
 * Shows the courses of one folder, with a way to add more and a confirmation before one is taken
 * out. `useFolderDetailScreen` supplies everything but the title, which comes with the route.
 * Pressing a course's folder action selects it, the selection opens the sheet, and accepting runs
 * the removal.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import { MyCourseListItem } from '#/catalogue/cards/MyCourseListItem';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { PlaceholderButton } from '#/widgets/PlaceholderButton';
import { RecycledList } from '#/widgets/RecycledList';
import { RowGap } from '#/widgets/RowGap';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { WideButton } from '#/widgets/WideButton';
import { FolderPicture } from '../pictures/FolderPicture';
import { useFolderDetailScreen } from './useFolderDetailScreen';

type FolderPage = ReturnType<typeof useFolderDetailScreen>;

/** The courses in a folder. */
export function FolderDetailScreen({ route }: ScreenProps<'Folder'>) {
  // Known from the route, so the header has it before any request answers; the confirmation text
  // uses it as well.
  const { title } = route.params;
  const folder = useFolderDetailScreen(route.params);

  // The sheet sits beside the courses and not inside them, so it stays mounted when removing the
  // last course swaps the list for the placeholder.
  return (
    <>
      <ScreenHeader title={title} onBackPress={folder.onGoBack} />
      <FolderCourses folder={folder} />
      <ConfirmationSheet
        visible={folder.selectedItem !== undefined}
        title={t('folders.removeCourseFromFolder')}
        description={t('folders.removeCourseConfirm', {
          course: folder.selectedItem?.title ?? '',
          folder: title,
        })}
        acceptButton={{
          title: t('folders.deleteFolderConfirmButton'),
          inProgress: folder.removing,
          onPress: folder.onConfirmRemove,
        }}
        rejectButton={{
          title: t('common.no'),
          appearance: 'outline',
          onPress: folder.onCloseRemoveSheet,
        }}
      />
    </>
  );
}

function FolderCourses({ folder }: { folder: FolderPage }) {
  const styles = useStyledTheme(createFolderDetailScreenStyles);

  // No products can mean loading, failed or empty. `AwaitedContent` gets the request to tell these
  // apart, with the empty folder's placeholder as its content.
  if (folder.products.length === 0) {
    return (
      <AwaitedContent {...folder.request}>
        <PagePlaceholder
          image={<FolderPicture />}
          title={t('folders.emptyPlaceholder')}
          description={t('folders.emptyFolderDesc')}
        >
          <PlaceholderButton
            title={t('folders.addToFolder')}
            iconRight="FolderPlus"
            onPress={folder.onAddCoursesPress}
          />
        </PagePlaceholder>
      </AwaitedContent>
    );
  }
  // The button for adding stands above the list here, since the placeholder that otherwise carries
  // it is gone. The next page is asked for ahead of the end: a threshold of 0.3 is measured in
  // visible list lengths, so a list 700 high asks when about 210 remain. The footer spinner shows
  // while that page loads.
  return (
    <>
      <WideButton
        title={t('folders.addToFolder')}
        appearance="ghost"
        iconRight="FolderPlus"
        onPress={folder.onAddCoursesPress}
        style={styles.addButton}
      />
      <RecycledList
        data={folder.products}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <MyCourseListItem
            item={item}
            folderAction="remove"
            onFolderActionPress={folder.onRemovePress}
          />
        )}
        ItemSeparatorComponent={RowGap}
        ListFooterComponent={
          folder.isLoadingMore ? <PageSpinner size={20} style={styles.more} /> : null
        }
        onEndReached={folder.onEndReached}
        onEndReachedThreshold={0.3}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

/**
 * `marginBottom` overrides the general margin on that one side.
 */
const createFolderDetailScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    addButton: { margin: spacing.sds_16, marginBottom: spacing.sds_12 },
    list: { paddingHorizontal: spacing.sds_16, paddingBottom: spacing.sds_24 },
    more: { paddingTop: spacing.sds_16 },
  });
