/*
 * Adds to `useNoteChanges` what the user is told after a note is written, edited or deleted, and a
 * way to take a deletion back. Editing and deleting go through that hook, which patches the loaded
 * list, while creating and restoring call `courseApi` here and then refetch the list with a bare
 * `mutate()`. On each of these ways the note's HTML passes `sanitizeHtmlForApi` before it is sent.
 */
import { courseApi } from '#/core/api/courseApi';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage, showUndoSnack } from '#/core/messages';
import type { Note } from '#/core/records/Note';
import { useAction } from '#/core/requests/useAction';
import { msToHMS } from '#/core/time/playerTime';
import { deliver } from '#/core/unsent/deliver';
import { sanitizeHtmlForApi } from '#/editor/clean-up/sanitizeHtmlForApi';
import { t } from '#/texts/t';
import { type NoteChangesOptions, useNoteChanges } from './useNoteChanges';
import type { NotePlace } from './useNoteSheets';

interface NoteActionsOptions extends NoteChangesOptions {
  productId: number;
}

/** Writes, changes and removes notes. */
export function useNoteActions({ productId, ...list }: NoteActionsOptions) {
  const { mutate } = list;
  const { sheet, close } = list.sheets;
  const { selectedNote, removeNote, rewriteNote } = useNoteChanges(list);

  // Undo creates a new note out of the old one's text, time and lesson. A note without a time goes
  // back as '00:00:00', and one without a lesson as -1.
  async function restore({ note, time = '00:00:00', lesson_id = -1 }: Note) {
    const restored = { note: sanitizeHtmlForApi(note), time, product_id: productId, lesson_id };
    if (isAccepted(await courseApi.createNote(restored).fetchInBackground())) mutate();
  }

  const { run: handleDeleteNote, isRunning: deleteLoading } = useAction(async () => {
    // The sheet closes even if the removal throws. A refused removal gives undefined, and then
    // neither a message nor an undo is shown from here.
    if (!(await removeNote().finally(() => close(sheet)))) return;
    const message = t('access.notesTab.deleteSuccess');
    // Undo needs the note's content, so without a loaded copy there is only the message.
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

    handleCreateNote(
      html: string,
      { time = 0, lessonId = -1 }: Partial<NotePlace> = {},
    ): Promise<boolean> {
      const note = {
        note: sanitizeHtmlForApi(html),
        time: msToHMS(time, time, true),
        product_id: productId,
        lesson_id: lessonId,
      };
      // The answer may arrive when the page is out of view: the list is refetched anyway, the
      // message is shown only to someone who can see it.
      return deliver(courseApi.createNote(note), ({ message }, isPageInView) => {
        mutate();
        if (isPageInView) showInfoMessage(message);
      });
    },

    handleEditNote: (html: string) =>
      rewriteNote(sanitizeHtmlForApi(html), () =>
        showInfoMessage(t('access.notesTab.editSuccess')),
      ),
  };
}
