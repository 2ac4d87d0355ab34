/*
 * Shows a course's notes as a scrolling list of chapters, with sheets to edit or delete a note.
 * `useNotesScreen` gives the request, the grouped chapters and the actions; the code here picks
 * between failure, emptiness and the list. A press on a note's options goes to `openOptions`, and
 * `selectedNote` then feeds the sheets.
 */
import { Icon, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { createLoaderItems } from '#/core/product/placeholderItems';
import { TextEditorSheet } from '#/editor/TextEditorSheet';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { EditableSheet } from '#/widgets/older-kit/sheets/EditableSheet';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { NoteChapterAccordion } from './NoteChapterAccordion';
import { NoteItemLoader } from './NoteItemLoader';
import { useNotesScreen } from './useNotesScreen';

/** All notes that the learner wrote on a course. */
export function NotesScreen({ route: { params } }: ScreenProps<'Notes'>) {
  const styles = useStyledTheme(createNotesScreenStyles);
  const { request, chapters, sheets, selectedNote, deleteNote, editNote } = useNotesScreen(
    params.course,
  );
  const { sheet, close, goOnWith, propsOf, openOptions } = sheets;

  // Failure is tested first. A failed request that is no longer loading and left no chapters would
  // otherwise pass for a course without notes.
  if (request.failure) return <AwaitedContent {...request} />;
  // The list may be empty just because it is still loading, so emptiness counts once loading is
  // over. Until then the loaders below are drawn.
  if (!request.isLoading && chapters.length === 0) {
    return (
      <PagePlaceholder
        image={<Icon name="Docuemtn2lineedit" size={64} color="tertiary" />}
        title={t('access.productNotesPlaceholder')}
      />
    );
  }
  // `chapterIndex` is a place in the course, not in this list, so as a key it ties the open state
  // to the right chapter even when another one loses its last note and drops out. `EditableSheet`
  // gets the texts of the delete question along with the edit action, so no `delete` kind is used
  // here. Its edit action does nothing while no note is selected.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {request.isLoading && createLoaderItems(15).map(({ id }) => <NoteItemLoader key={id} />)}
        {chapters.map((chapter) => (
          <NoteChapterAccordion key={chapter.chapterIndex} {...chapter} onMorePress={openOptions} />
        ))}
      </ScrollView>
      <EditableSheet
        visible={sheet?.kind === 'options'}
        editTitle={t('access.editNote')}
        removeTitle={t('access.deleteNote')}
        removeDescription={t('access.sureDeleteNote')}
        acceptTitle={t('access.deleteNote')}
        acceptVariant="outline"
        rejectTitle={t('common.no')}
        onEditAction={() => selectedNote && goOnWith({ kind: 'edit', noteId: selectedNote.id })}
        onAcceptPress={deleteNote}
        onCloseSheet={() => close('options')}
      />
      <TextEditorSheet
        {...propsOf('edit')}
        purpose={`note ${selectedNote?.id}`}
        title={t('access.editNote')}
        buttonTitle={t('access.saveNote')}
        placeholder={t('common.writeHere')}
        defaultValue={selectedNote?.note}
        onSubmit={editNote}
      />
    </>
  );
}

/**
 * These go to the content container, so the padding scrolls along with the chapters.
 */
const createNotesScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sds_12, padding: spacing.sds_16 },
  });
