import { AppBadge, AppText, type Theme, toPersianDigits, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { msToHMS } from '#/core/time/playerTime';
import { TextEditorSheet } from '#/editor/TextEditorSheet';
import { t } from '#/texts/t';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { OptionsSheet } from '#/widgets/sheets/OptionsSheet';
import type { useNotesTab } from './useNotesTab';

interface NoteSheetsProps {
  tab: ReturnType<typeof useNotesTab>;
  courseId: number;
}

/** All that opens over the notes. */
export function NoteSheets({ tab, courseId }: NoteSheetsProps) {
  const { sheet, close, goOnWith } = tab.sheets;
  const noteId = sheet && 'noteId' in sheet ? sheet.noteId : -1;

  return (
    <>
      <DataPickerSheet
        visible={sheet?.kind === 'sorts'}
        title={t('access.notesTab.sortTitle')}
        icon="Swap"
        data={tab.sortOptions}
        value={tab.sort}
        onChange={(sort) => {
          tab.setSort(sort);
          close('sorts');
        }}
        onClose={() => close('sorts')}
      />
      <OptionsSheet
        visible={sheet?.kind === 'options'}
        title={t('access.notesTab.options')}
        options={[
          {
            key: 'edit',
            label: t('access.editNote'),
            icon: 'Edit',
            onPress: () => goOnWith({ kind: 'edit', noteId }),
          },
          {
            key: 'delete',
            label: t('access.notesTab.delete'),
            icon: 'Delete',
            onPress: () => goOnWith({ kind: 'delete', noteId }),
          },
        ]}
        onClose={() => close('options')}
      />
      <ConfirmationSheet
        visible={sheet?.kind === 'delete'}
        title={t('access.deleteNote')}
        description={t('access.notesTab.sureDeleteNote')}
        acceptButton={{
          title: t('access.notesTab.yesDelete'),
          inProgress: tab.deleteLoading,
          onPress: tab.handleDeleteNote,
        }}
        rejectButton={{ title: t('common.no'), onPress: () => close('delete') }}
      />
      <TextEditorSheet
        visible={sheet?.kind === 'create'}
        purpose={`note on ${courseId}`}
        title={t('access.newNote')}
        buttonTitle={t('access.saveNote')}
        placeholder={t('common.writeHere')}
        subHeaderComponent={
          sheet?.kind === 'create' && !tab.isTextLesson
            ? () => <NoteTime time={sheet.time} />
            : undefined
        }
        onSubmit={tab.handleCreateNote}
        onClose={() => close('create')}
      />
      <TextEditorSheet
        visible={sheet?.kind === 'edit'}
        purpose={`note ${noteId}`}
        title={t('access.editNote')}
        buttonTitle={t('access.saveChanges')}
        placeholder={t('common.writeHere')}
        defaultValue={tab.selectedNote?.note}
        onSubmit={tab.handleEditNote}
        onClose={() => close('edit')}
      />
    </>
  );
}

/** The second of the lesson that a new note will belong to. */
function NoteTime({ time }: { time: number }) {
  const styles = useStyledTheme(createNoteTimeStyles);
  return (
    <View style={styles.row}>
      <AppText variant="Title_sm" color="brand">
        {t('access.noteForTime')}
      </AppText>
      <AppBadge
        label={toPersianDigits(msToHMS(time, time, true))}
        size="md"
        variant="light"
        color="brand"
        appearance="rounded"
      />
    </View>
  );
}

const createNoteTimeStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingTop: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
    },
  });
