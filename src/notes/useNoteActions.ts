import { courseApi } from '#/core/api/courseApi';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage, showUndoSnack } from '#/core/messages';
import { notePage } from '#/core/navigation/notePage';
import type { Note } from '#/core/records/Note';
import { useAction } from '#/core/requests/useAction';
import { msToHMS } from '#/core/time/playerTime';
import { sanitizeHtmlForApi } from '#/editor/clean-up/sanitizeHtmlForApi';
import { t } from '#/texts/t';
import { type NoteChangesOptions, useNoteChanges } from './useNoteChanges';

interface NoteActionsOptions extends NoteChangesOptions {
  productId: number;
}

/** Writes, changes and removes notes. */
export function useNoteActions({ productId, ...list }: NoteActionsOptions) {
  const { mutate } = list;
  const { sheet, close } = list.sheets;
  const { selectedNote, removeNote, rewriteNote } = useNoteChanges(list);

  async function restore({ note, time = '00:00:00', lesson_id = -1 }: Note) {
    const restored = { note: sanitizeHtmlForApi(note), time, product_id: productId, lesson_id };
    if (isAccepted(await courseApi.createNote(restored).fetchInBackground())) mutate();
  }

  const { run: handleDeleteNote, isRunning: deleteLoading } = useAction(async () => {
    if (!(await removeNote().finally(() => close(sheet)))) return;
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
      if (sheet?.kind !== 'create') return false;
      const { time, lessonId } = sheet;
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
        close(sheet);
        showInfoMessage(reply.message);
      }
      return true;
    },

    handleEditNote: (html: string) =>
      rewriteNote(sanitizeHtmlForApi(html), () =>
        showInfoMessage(t('access.notesTab.editSuccess')),
      ),
  };
}
