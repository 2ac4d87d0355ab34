/*
 * Shows a bottom sheet with two faces: the folders with a button each to add or remove the course,
 * and a form that makes a new folder. `useAddToFolderSheet` holds the state and the requests, and
 * this component picks title, height, footer and content from it. The close button and the form's
 * cancel lead from the form back to the list, while a press on the backdrop closes the sheet from
 * either face.
 */
import { AppBottomSheet, AppText, type Theme, useStyledTheme } from 'design-system';
import { CloseButton } from 'design-system/foundation';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { PageSpinner } from '#/widgets/PageSpinner';
import { WideButton } from '#/widgets/WideButton';
import { FolderTitleForm } from '../folders/FolderTitleForm';
import { FolderRow } from './FolderRow';
import { useAddToFolderSheet } from './useAddToFolderSheet';

interface AddToFolderSheetProps {
  /** The course; the sheet is open while there is one. */
  productId?: number;
  /**
   * The owner has to clear `productId` here, because the sheet is visible for as long as an id is
   * given.
   */
  onClose: () => void;
}

/**
 * Height of the create face without the space at the bottom, which is added for the snap point.
 */
const CREATE_HEIGHT = 175;
const LEAST_SPACE = 8;

/** Puts a course into the user's folders and takes it out again, and makes new folders. */
export function AddToFolderSheet({ productId, onClose }: AddToFolderSheetProps) {
  const styles = useStyledTheme(createAddToFolderSheetStyles);
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const sheet = useAddToFolderSheet(productId, onClose);
  const { isCreateView, productFolders } = sheet;
  const title = t(isCreateView ? 'folders.createNewFolder' : 'folders.addToFolderTitle');
  // The larger of the two counts: an inset of 34 gives 34 and a snap point of 209, an inset of 0
  // gives 8 and 183. The form then pads by what exceeds the inset, 0 in the first case and 8 in
  // the second.
  const space = Math.max(insets.bottom, LEAST_SPACE);

  // The order of the content cases matters. The form comes first, so a failed folder request
  // doesn't hide it; a failure comes before the spinner and the list; the text for no folders
  // appears once loading is over. The footer is left out while the form shows or the first folders
  // load.
  return (
    <AppBottomSheet
      visible={sheet.visible}
      label={title}
      isEdgeToEdge
      snapPoint={isCreateView ? CREATE_HEIGHT + space : Math.round(height * 0.75)}
      onBackPress={sheet.onBackPress}
      onDropBackPress={onClose}
      fixedTop={
        <View style={styles.header}>
          <AppText role="heading" variant="Title_lg" numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          <CloseButton
            size={18}
            color="secondary"
            hitSlop={24}
            onPress={isCreateView ? sheet.showList : onClose}
          />
        </View>
      }
      fixedBottom={
        !isCreateView &&
        !sheet.showFoldersLoading && (
          <View style={styles.footer}>
            <WideButton
              title={t('folders.createNewFolder')}
              iconRight="Plus1"
              onPress={sheet.openCreateView}
            />
          </View>
        )
      }
    >
      {isCreateView ? (
        <FolderTitleForm
          submitLabel={t('folders.createFolder')}
          isBusy={sheet.createLoading}
          onSubmit={sheet.create}
          onCancel={sheet.showList}
          style={[styles.form, { paddingBottom: space - insets.bottom }]}
        />
      ) : sheet.request.failure ? (
        <AwaitedContent {...sheet.request} />
      ) : sheet.showFoldersLoading ? (
        <PageSpinner style={styles.loading} />
      ) : (
        <View style={styles.folders}>
          {productFolders.map((folder) => (
            <FolderRow key={folder.id} folder={folder} onToggle={sheet.toggleFolder} />
          ))}
          {productFolders.length === 0 && (
            <AppText color="secondary" style={styles.empty}>
              {t('folders.noFoldersDesc')}
            </AppText>
          )}
        </View>
      )}
    </AppBottomSheet>
  );
}

/**
 * In a left-to-right layout `row-reverse` puts the title, the first child, on the right and the
 * close button on the left.
 */
const createAddToFolderSheetStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_16,
      paddingHorizontal: spacing.sds_16,
      paddingBottom: spacing.sds_8,
      borderBottomWidth: 1,
      borderColor: color.border.divider,
    },
    title: { flex: 1 },
    // All of it has to fit into `CREATE_HEIGHT`.
    form: {
      gap: spacing.sds_12,
      paddingTop: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
    },
    loading: { minHeight: 120 },
    folders: { paddingHorizontal: spacing.sds_16 },
    empty: { paddingVertical: spacing.sds_16 },
    footer: {
      paddingTop: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
      paddingBottom: spacing.sds_16,
    },
  });
