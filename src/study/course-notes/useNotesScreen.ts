/*
 * Serves the page of a course's notes: loads up to 1000 in one request, groups them by chapter,
 * and edits or deletes them. The server is asked first, and only an accepted answer changes the
 * loaded reply through changeNotes. The open sheet decides which note is selected and edited.
 */
import { courseApi } from '#/core/api/courseApi';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import type { Course } from '#/core/records/Course';
import type { Note } from '#/core/records/Note';
import { useAction } from '#/core/requests/useAction';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { groupChapterNotes } from '#/notes/groupChapterNotes';
import { useNoteSheets } from '#/notes/useNoteSheets';

/**
 * Hands the list back untouched, which leaves the notes in the order of the reply.
 */
const asTheyCome = (notes: Note[]) => notes;

export function useNotesScreen({ product, original_lessons = [] }: Course) {
  const { data: reply, mutate } = useRequestImmutable(
    courseApi.productNotes(product.id, { page: 1, limit: 1000 }),
  );
  // Undefined means there is no good reply yet, which isLoading reads. A good reply without data
  // gives an empty list instead.
  const notes = reply?.status ? (reply.data ?? []) : undefined;
  const sheets = useNoteSheets();
  const { sheet } = sheets;
  const selectedId = sheet && 'noteId' in sheet ? sheet.noteId : undefined;

  // A reply that is missing or has no true status is left as it is.
  const changeNotes = (change: (notes: Note[]) => Note[]) =>
    mutate((current) =>
      current?.status ? { ...current, data: change(current.data ?? []) } : current,
    );

  const { run: deleteNote } = useAction(async (id: number) => {
    const answer = await courseApi.deleteNote(id).fetch();
    if (!isAccepted(answer)) return;
    changeNotes((current) => current.filter((note) => note.id !== id));
    if (answer.message) showInfoMessage(answer.message);
  });

  return {
    isLoading: !notes,
    chapters: groupChapterNotes(original_lessons, notes ?? [], asTheyCome),
    sheets,
    selectedNote: notes?.find(({ id }) => id === selectedId),
    deleteNote,
    // Resolves to true only when the server took the new text; with no note selected it sends
    // nothing.
    async editNote(html: string): Promise<boolean> {
      if (selectedId === undefined) return false;
      const answer = await courseApi.updateNote(selectedId, html).fetchInBackground();
      if (!isAccepted(answer)) return false;
      if (answer.message) showInfoMessage(answer.message);
      // selectedId was fixed when this render ran, so closing the sheet doesn't lose the note that
      // is changed next.
      sheets.close('edit');
      changeNotes((current) =>
        current.map((note) => (note.id === selectedId ? { ...note, note: html } : note)),
      );
      return true;
    },
  };
}
