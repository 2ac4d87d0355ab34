/*
 * Lists the user's folders under a button that creates a new one. `useFoldersTab` holds the data,
 * the open sheet and the actions, and this component passes them on to the rows, the header and
 * `FolderActionSheet`. A press on a row opens its folder, while its edit button opens the sheet.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { RecycledList } from '#/widgets/RecycledList';
import { RowGap } from '#/widgets/RowGap';
import { FolderActionSheet } from './FolderActionSheet';
import { FolderListItem } from './FolderListItem';
import { useFoldersTab } from './useFoldersTab';

/** The folders that the user sorts their courses into. */
export function FoldersTab() {
  const styles = useStyledTheme(createFoldersTabStyles);
  // Called once here and handed to the sheet as a prop. A second call in the sheet would have a
  // state of its own, and would not see what the rows open.
  const tab = useFoldersTab();

  // `extraData` tells the list that rows depend on something besides `data`: when
  // `pendingFolderId` turns from undefined to 7, the folders are still the same, yet row 7 has to
  // show its spinner. The create button is the list's header and not a row, so it doesn't depend
  // on there being any folders.
  return (
    <AwaitedContent {...tab.request}>
      <RecycledList
        data={tab.folders}
        keyExtractor={({ id }) => String(id)}
        extraData={tab.pendingFolderId}
        renderItem={({ item }) => (
          <FolderListItem
            folder={item}
            loading={item.id === tab.pendingFolderId}
            onPress={tab.openFolder}
            onEditPress={tab.editFolder}
          />
        )}
        ItemSeparatorComponent={RowGap}
        ListHeaderComponent={<CreateButton onPress={tab.createFolder} />}
        ListEmptyComponent={
          <AppText color="secondary" textAlign="center" style={styles.empty}>
            {t('folders.noFoldersDesc')}
          </AppText>
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
      <FolderActionSheet tab={tab} />
    </AwaitedContent>
  );
}

/**
 * Its bottom margin parts it from what follows, as `RowGap` is given to the list as the separator
 * between items.
 */
function CreateButton({ onPress }: { onPress: () => void }) {
  const styles = useStyledTheme(createFoldersTabStyles);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.create, pressed && styles.pressed]}
    >
      <Icon name="FolderOpen" size={24} color="brand" />
      <AppText variant="Title_sm" color="brand">
        {t('folders.createNewFolder')}
      </AppText>
    </Pressable>
  );
}

const createFoldersTabStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    list: { padding: spacing.sds_16 },
    create: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_8,
      marginBottom: spacing.sds_16,
      paddingVertical: spacing.sds_12,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: color.border.brand,
      borderRadius: radius.rounded12,
    },
    pressed: { opacity: 0.7 },
    empty: { paddingVertical: spacing.sds_24 },
  });
