/*
 * Prepares everything the notes tab shows: one request brings the course's notes, and the lesson's
 * list, the chapter groups and the exported text are all derived from it on each render. The
 * segment and the sort are local state that must change together, because each segment has its own
 * sort options. Creating starts from outside through `notesRef`, which opens a sheet, and the
 * actions then work on whatever note that sheet state names.
 */
import { type RefObject, useImperativeHandle, useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Course } from '#/core/records/Course';
import { useAwaited } from '#/core/requests/useAwaited';
import { shareText } from '#/platform/share';
import type { PlayerHandle } from '#/player/PlayerContext';
import { t } from '#/texts/t';
import { groupChapterNotes, newestFirst } from './groupChapterNotes';
import { type NoteSegment, type NoteSort, noteSorts } from './noteSorts';
import { notesAsText } from './notesAsText';
import { useNoteActions } from './useNoteActions';
import { useNoteSheets } from './useNoteSheets';

export interface NotesTabHandle {
  handleCreateNote(): void;
}

export interface NotesTabProps {
  course: Course;
  /** Whose notes are shown, and what new ones belong to. */
  lessonId?: number | null;
  /** Gets the tab's handle, for the button that floats over it. */
  notesRef: RefObject<NotesTabHandle | null>;
  /** Waits while a note is written. */
  playerRef?: RefObject<PlayerHandle | null>;
}

export function useNotesTab({ course, lessonId = null, notesRef, playerRef }: NotesTabProps) {
  const { product, original_lessons: chapters = [] } = course;
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  // Who isn't signed in passes null in place of a request. A missing result counts as an empty
  // list, so the code below needs no check.
  const [allNotes = [], request] = useAwaited(
    isLoggedIn ? courseApi.productNotes(product.id, { page: 1, limit: 1000 }) : null,
    ({ data }) => data ?? [],
  );
  const { mutate } = request;
  const [segment, setSegment] = useState<NoteSegment>('lesson');
  const [sort, setSort] = useState<NoteSort>('newest');
  const sheets = useNoteSheets(playerRef);
  // There is no dependency list, so the handle is renewed on each render and works with the
  // current lesson, sign-in state and sheets.
  useImperativeHandle(notesRef, () => ({
    handleCreateNote() {
      if (isLoggedIn) sheets.openCreate(lessonId);
      else navigation.navigate('AuthStack');
    },
  }));

  const lessonNotes = allNotes.filter(({ lesson_id }) => lesson_id === lessonId);
  // Only this order is computed. 'oldest' reverses a copy of it further down, since `reverse`
  // works in place.
  const newestNotes = newestFirst(lessonNotes);
  const chapterNotes = groupChapterNotes(chapters, allNotes);
  // Chapters without steps add nothing. The titles serve both the export and `findOtherLesson`.
  const steps = chapters.flatMap((chapter) => chapter.steps ?? []);
  const titles = new Map(steps.map(({ id, name }) => [id, name]));
  const actions = useNoteActions({ productId: product.id, allNotes, mutate, sheets });

  return {
    ...actions,
    sheets,
    request,
    hasAnyNote: allNotes.length > 0,
    isTextLesson: product.attribute_type === 'text' || product.attribute_type === 'exam',
    /** Where a note will go that was left unsent in another lesson than the one in view. */
    findOtherLesson: (id: number) => (id === lessonId ? undefined : titles.get(id)),
    segment,
    // The sort falls back to the first option of the new segment, as the old one may not exist
    // there: 'last_to_first' orders chapters and means nothing to a lesson's notes.
    handleSegmentChange(next: NoteSegment) {
      setSegment(next);
      setSort(noteSorts[next][0].id);
    },
    sort,
    setSort,
    sortOptions: noteSorts[segment].map(({ id, titleKey }) => ({ id, title: t(titleKey) })),
    notes: sort === 'oldest' ? [...newestNotes].reverse() : newestNotes,
    groupedChapterNotes: sort === 'last_to_first' ? [...chapterNotes].reverse() : chapterNotes,
    handleExportNotes() {
      // The export follows the segment but not the sort: the notes go out in the order of the
      // reply.
      const shared = segment === 'all' ? allNotes : lessonNotes;
      // Whoever shares nothing after all has no need to be told.
      shareText(notesAsText(product.title, shared, titles)).catch(() => {});
    },
  };
}
