/*
 * Renders the sheets of the notes tab: the sort choice, a note's options, the delete question, and
 * the editors for a new and for an existing note. The current `sheet` carries a kind and, for some
 * kinds, the note or place it is about. Data and handlers come from the `tab` object; nothing is
 * stored here, and the sheets follow one another through `goOnWith` and `close`.
 */
import {
  AppBadge,
  AppText,
  commonStyles,
  type Theme,
  toPersianDigits,
  useStyledTheme,
} from 'design-system';
import { StyleSheet, View } from 'react-native';
import { msToHMS } from '#/core/time/playerTime';
import { TextEditorSheet } from '#/editor/TextEditorSheet';
import { t } from '#/texts/t';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { OptionsSheet } from '#/widgets/sheets/OptionsSheet';
import type { useNotesTab } from './useNotesTab';

interface NoteSheetsProps {
  /**
   * Taken from the hook's return type, so a field changed there shows up here as a type error.
   */
  tab: ReturnType<typeof useNotesTab>;
  courseId: number;
}

/** All that opens over the notes. */
export function NoteSheets({ tab, courseId }: NoteSheetsProps) {
  const { sheet, close, goOnWith, propsOf } = tab.sheets;
  // Some kinds of sheet have no note. The `in` check narrows the type, and `-1` fills in while no
  // sheet is open or the open one carries no `noteId`.
  const noteId = sheet && 'noteId' in sheet ? sheet.noteId : -1;

  // The sheets are rendered together, and their props decide what shows. The editors get distinct
  // `purpose` strings even for equal ids: course 7 gives `note on 7`, note 7 gives `note 7`.
  // `place` exists on the `create` kind alone, so `occasion` is undefined for the others.
  return (
    <>
      <DataPickerSheet
        {...propsOf('sorts')}
        title={t('access.notesTab.sortTitle')}
        icon="Swap"
        data={tab.sortOptions}
        value={tab.sort}
        onChange={(sort) => {
          // The choice takes effect at once, with no button to confirm it.
          tab.setSort(sort);
          close('sorts');
        }}
      />
      <OptionsSheet
        {...propsOf('options')}
        title={t('access.notesTab.options')}
        options={[
          {
            key: 'edit',
            label: t('access.editNote'),
            icon: 'Edit',
            // `noteId` comes from the sheet that is open now, so it has to be handed on: the next
            // sheet reads it from the new `sheet` value, not from the options.
            onPress: () => goOnWith({ kind: 'edit', noteId }),
          },
          {
            key: 'delete',
            label: t('access.notesTab.delete'),
            icon: 'Delete',
            // Deletes nothing yet. It leads to the confirmation, whose accept button calls
            // `handleDeleteNote`.
            onPress: () => goOnWith({ kind: 'delete', noteId }),
          },
        ]}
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
        occasion={sheet?.kind === 'create' ? sheet.place : undefined}
        subHeaderComponent={(place) =>
          place && (
            <NoteOccasion
              time={tab.isTextLesson ? undefined : place.time}
              lesson={tab.findOtherLesson(place.lessonId)}
            />
          )
        }
        onSubmit={tab.handleCreateNote}
        onClose={() => close('create')}
      />
      <TextEditorSheet
        {...propsOf('edit')}
        purpose={`note ${noteId}`}
        title={t('access.editNote')}
        buttonTitle={t('access.saveChanges')}
        placeholder={t('common.writeHere')}
        defaultValue={tab.selectedNote?.note}
        onSubmit={tab.handleEditNote}
      />
    </>
  );
}

interface NoteOccasionProps {
  /** In milliseconds; where the lesson has any. */
  time?: number;
  /** The name of one that is not in view. */
  lesson?: string;
}

/** What a new note will belong to. */
function NoteOccasion({ time, lesson }: NoteOccasionProps) {
  // This hook has to stay above the early return, since React needs the same hooks to run on each
  // render.
  const styles = useStyledTheme(createNoteOccasionStyles);
  // Time 0 is a valid moment, so the time is compared with `undefined` and 0 still gets its badge.
  // An empty lesson name counts as none. A text lesson passes no time, so without a lesson name
  // there is no row at all.
  if (time === undefined && !lesson) return null;
  return (
    <View style={styles.row}>
      {time !== undefined && (
        <>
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
        </>
      )}
      {!!lesson && (
        <AppText variant="Body_sm" color="secondary" numberOfLines={1} style={commonStyles.flex1}>
          {lesson}
        </AppText>
      )}
    </View>
  );
}

/**
 * The lesson's name takes the width that the time leaves, and is cut to one line.
 */
const createNoteOccasionStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingTop: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
    },
  });
