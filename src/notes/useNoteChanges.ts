import type { KeyedMutator } from 'swr';
import { courseApi } from '#/core/api/courseApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { isAccepted } from '#/core/http/isAccepted';
import type { Note } from '#/core/records/Note';
import { deliver } from '#/core/unsent/deliver';
import type { useNoteSheets } from './useNoteSheets';

export interface NoteChangesOptions {
  allNotes: Note[];
  /** Of the list's reply. */
  mutate: KeyedMutator<ApiResponse<{ data: Note[] }>>;
  sheets: ReturnType<typeof useNoteSheets>;
}

/** Changes the note that a sheet is open for. The list shows it at once, then as the platform has it. */
export function useNoteChanges({ allNotes, mutate, sheets: { sheet } }: NoteChangesOptions) {
  const selectedId = sheet && 'noteId' in sheet ? sheet.noteId : undefined;

  const patchList = (change: (notes: Note[]) => Note[]) =>
    mutate((reply) => (reply?.status ? { ...reply, data: change(reply.data ?? []) } : reply));

  return {
    selectedNote: allNotes.find(({ id }) => id === selectedId),

    /** The platform's answer; none when it refused without a reason. */
    async removeNote(): Promise<ApiResponse | undefined> {
      if (selectedId === undefined) return;
      const reply = await courseApi.deleteNote(selectedId).fetchInBackground();
      if (!isAccepted(reply)) return;
      patchList((notes) => notes.filter(({ id }) => id !== selectedId));
      return reply;
    },

    /** `onSaved` tells whoever is still there. */
    async rewriteNote(note: string, onSaved: (reply: ApiResponse) => void): Promise<boolean> {
      if (selectedId === undefined) return false;
      return deliver(courseApi.updateNote(selectedId, note), (reply, isPageInView) => {
        if (isPageInView) onSaved(reply);
        patchList((notes) => notes.map((old) => (old.id === selectedId ? { ...old, note } : old)));
      });
    },
  };
}
