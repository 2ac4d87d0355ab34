/*
 * Loads up to 1000 notes of a course as a single page and groups them by chapter for the notes
 * screen. The list's `mutate` is shared with `useNoteChanges`, so an edit or a deletion patches
 * the same reply that the chapters are built from. Both end in `tellAnswer`, which shows the
 * platform's own message.
 */
import { courseApi } from '#/core/api/courseApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { showInfoMessage } from '#/core/messages';
import type { Course } from '#/core/records/Course';
import type { Note } from '#/core/records/Note';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAction } from '#/core/requests/useAction';
import { useAwaited } from '#/core/requests/useAwaited';
import { groupChapterNotes } from './groupChapterNotes';
import { useNoteChanges } from './useNoteChanges';
import { useNoteSheets } from './useNoteSheets';

/**
 * Hands back the same array, so this step leaves the notes in the order of the reply.
 */
const asTheyCome = (notes: Note[]) => notes;

export function useNotesScreen({ product, original_lessons = [] }: Course) {
  const [allNotes = [], request] = useAwaited(
    courseApi.productNotes(product.id, { page: 1, limit: 1000 }),
    ({ data }) => data ?? [],
    hardlyChanges,
  );
  const { mutate } = request;
  const sheets = useNoteSheets();
  const { selectedNote, removeNote, rewriteNote } = useNoteChanges({ allNotes, mutate, sheets });
  const { run: deleteNote } = useAction(async () => tellAnswer(await removeNote()));

  return {
    request,
    chapters: groupChapterNotes(original_lessons, allNotes, asTheyCome),
    sheets,
    selectedNote,
    deleteNote,
    editNote: (html: string) => rewriteNote(html, tellAnswer),
  };
}

const tellAnswer = (answer?: ApiResponse) => showInfoMessage(answer?.message);
