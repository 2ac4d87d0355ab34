/*
 * Renders the one sheet in which a folder is created, renamed or deleted, or in which one of the
 * last two is chosen. The `kind` of `tab.sheet` selects title, content and buttons, and an
 * undefined sheet means closed. Requests and state belong to `useFoldersTab`; the components here
 * pass presses on to it.
 */
import { AppBottomSheet, AppText } from 'design-system';
import { t } from '#/texts/t';
import { SheetOptionRow } from '#/widgets/sheets/SheetOptionRow';
import { FolderTitleForm } from './FolderTitleForm';
import type { FolderSheet, useFoldersTab } from './useFoldersTab';

type Tab = ReturnType<typeof useFoldersTab>;

/**
 * Keyed by the sheet's `kind`, so a further kind needs an entry here and a case in `Face`.
 */
const titles = {
  options: t('folders.options'),
  create: t('folders.createNewFolder'),
  rename: t('folders.editFolderTitle'),
  delete: t('folders.deleteFolder'),
};

/** One sheet for all that is done with folders; it stays open from face to face. */
export function FolderActionSheet({ tab }: { tab: Tab }) {
  const { sheet, closeSheet, isBusy } = tab;
  // The delete face is the one that uses the sheet's own buttons; the forms bring theirs.
  return (
    <AppBottomSheet
      visible={sheet !== undefined}
      title={sheet && titles[sheet.kind]}
      showCloseButton
      onDropBackPress={closeSheet}
      actionButtons={
        sheet?.kind === 'delete'
          ? {
              primary: {
                title: t('folders.deleteFolderConfirmButton'),
                size: 'lg',
                variant: 'danger',
                inProgress: isBusy,
                onPress: () => tab.remove(sheet.folder),
              },
              secondary: {
                title: t('common.no'),
                size: 'lg',
                variant: 'neutral',
                appearance: 'outline',
                disabled: isBusy,
                onPress: closeSheet,
              },
            }
          : undefined
      }
    >
      {sheet && <Face sheet={sheet} tab={tab} />}
    </AppBottomSheet>
  );
}

function Face({ sheet, tab }: { sheet: FolderSheet; tab: Tab }) {
  const form = { isBusy: tab.isBusy, onCancel: tab.closeSheet };
  switch (sheet.kind) {
    case 'create':
      // The differing keys make React mount a fresh form per purpose and folder, so a title typed
      // for folder 3 doesn't turn up when folder 5 is renamed.
      return (
        <FolderTitleForm
          key="create"
          {...form}
          submitLabel={t('folders.createFolder')}
          onSubmit={tab.create}
        />
      );
    case 'rename':
      return (
        <FolderTitleForm
          key={sheet.folder.id}
          {...form}
          initialTitle={sheet.folder.title}
          submitLabel={t('folders.submitEdit')}
          onSubmit={(title) => tab.rename(sheet.folder, title)}
        />
      );
    case 'delete':
      return (
        <AppText>{t('folders.deleteFolderConfirm', { title: sheet.folder.title ?? '' })}</AppText>
      );
    case 'options':
      // Spreading `sheet` keeps its folder and changes the `kind` alone, so the open sheet turns
      // to the next face for the same folder.
      return (
        <>
          <SheetOptionRow
            icon="Edit"
            label={titles.rename}
            onPress={() => tab.openSheet({ ...sheet, kind: 'rename' })}
          />
          <SheetOptionRow
            icon="Delete"
            label={titles.delete}
            onPress={() => tab.openSheet({ ...sheet, kind: 'delete' })}
          />
        </>
      );
  }
}
