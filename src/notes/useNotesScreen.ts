import { courseApi } from '#/core/api/courseApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { showInfoMessage } from '#/core/messages';
import type { Course } from '#/core/records/Course';
import type { Note } from '#/core/records/Note';
import { offerRetry } from '#/core/requests/offerRetry';
import { useAction } from '#/core/requests/useAction';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { groupChapterNotes } from './groupChapterNotes';
import { useNoteChanges } from './useNoteChanges';
import { useNoteSheets } from './useNoteSheets';

const asTheyCome = (notes: Note[]) => notes;

export function useNotesScreen({ product, original_lessons = [] }: Course) {
  const request = useRequestImmutable(courseApi.productNotes(product.id, { page: 1, limit: 1000 }));
  const { data: reply, mutate } = request;
  const allNotes = (reply?.status && reply.data) || [];
  const sheets = useNoteSheets();
  const { selectedNote, removeNote, rewriteNote } = useNoteChanges({ allNotes, mutate, sheets });
  const { run: deleteNote } = useAction(async () => tellAnswer(await removeNote()));

  return {
    isLoading: !reply?.status,
    ...offerRetry(request),
    chapters: groupChapterNotes(original_lessons, allNotes, asTheyCome),
    sheets,
    selectedNote,
    deleteNote,
    editNote: (html: string) => rewriteNote(html, tellAnswer),
  };
}

const tellAnswer = (answer?: ApiResponse) => showInfoMessage(answer?.message);
