import type { KeyedMutator } from 'swr';
import { courseApi } from '#/core/api/courseApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage, showUndoSnack } from '#/core/messages';
import { notePage } from '#/core/navigation/notePage';
import type { Note } from '#/core/records/Note';
import { useAction } from '#/core/requests/useAction';
import { msToHMS } from '#/core/time/playerTime';
import { sanitizeHtmlForApi } from '#/editor/clean-up/sanitizeHtmlForApi';
import { t } from '#/texts/t';
import type { useNoteSheets } from './useNoteSheets';

interface NoteActionsOptions {
  productId: number;
  lessonId: number | null;
  allNotes: Note[];
  /** Of the list's reply. */
  mutate: KeyedMutator<ApiResponse<{ data: Note[] }>>;
  sheets: ReturnType<typeof useNoteSheets>;
}

/** Writes, changes and removes notes. The list shows it at once, then as the platform has it. */
export function useNoteActions({
  productId,
  lessonId,
  allNotes,
  mutate,
  sheets: { sheet, close },
}: NoteActionsOptions) {
  const selectedId = sheet && 'noteId' in sheet ? sheet.noteId : undefined;
  const selectedNote = allNotes.find(({ id }) => id === selectedId);

  const patchList = (change: (notes: Note[]) => Note[]) =>
    mutate((reply) => (reply?.status ? { ...reply, data: change(reply.data ?? []) } : reply));

  async function restore({ note, time = '00:00:00', lesson_id = -1 }: Note) {
    const restored = { note: sanitizeHtmlForApi(note), time, product_id: productId, lesson_id };
    if (isAccepted(await courseApi.createNote(restored).fetchInBackground())) mutate();
  }

  const { run: handleDeleteNote, isRunning: deleteLoading } = useAction(async () => {
    if (selectedId === undefined) return;
    const reply = await courseApi
      .deleteNote(selectedId)
      .fetch()
      .finally(() => close('delete'));
    if (!isAccepted(reply)) return;
    patchList((notes) => notes.filter(({ id }) => id !== selectedId));
    const message = t('access.notesTab.deleteSuccess');
    if (!selectedNote) return showInfoMessage(message);
    showUndoSnack({
      message,
      actionLabel: t('access.notesTab.undo'),
      onUndo: () => restore(selectedNote),
    });
  });

  return {
    selectedNote,
    deleteLoading,
    handleDeleteNote,

    async handleCreateNote(html: string): Promise<boolean> {
      const time = sheet?.kind === 'create' ? sheet.time : 0;
      const note = {
        note: sanitizeHtmlForApi(html),
        time: msToHMS(time, time, true),
        product_id: productId,
        lesson_id: lessonId ?? -1,
      };
      const isPageInView = notePage();
      const reply = await courseApi.createNote(note).fetchInBackground();
      if (!isAccepted(reply)) return false;
      mutate();
      if (isPageInView()) {
        close('create');
        if (reply.message) showInfoMessage(reply.message);
      }
      return true;
    },

    async handleEditNote(html: string): Promise<boolean> {
      if (selectedId === undefined) return false;
      const note = sanitizeHtmlForApi(html);
      const isPageInView = notePage();
      const reply = await courseApi.updateNote(selectedId, note).fetchInBackground();
      if (!isAccepted(reply)) return false;
      if (isPageInView()) {
        close('edit');
        showInfoMessage(t('access.notesTab.editSuccess'));
      }
      patchList((notes) => notes.map((old) => (old.id === selectedId ? { ...old, note } : old)));
      return true;
    },
  };
}
