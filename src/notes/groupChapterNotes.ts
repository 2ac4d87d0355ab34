import type { CourseChapter } from '#/core/records/CourseChapter';
import type { CourseStep } from '#/core/records/CourseStep';
import type { Note } from '#/core/records/Note';

export interface NoteStepGroup {
  step: CourseStep;
  /** Its place in the chapter, from 1, among steps of every kind. */
  stepIndex: number;
  title: string;
  /** Never empty. */
  notes: Note[];
}

export interface NoteChapterGroup {
  /** Its place in the course, from 1, among chapters with and without notes. */
  chapterIndex: number;
  chapterTitle: string;
  /** Never empty. */
  steps: NoteStepGroup[];
}

export const newestFirst = (notes: Note[]) => [...notes].sort((a, b) => b.id - a.id);

/** A course's notes by chapter and step. Those that belong to no step are in none. */
export const groupChapterNotes = (
  chapters: CourseChapter[],
  notes: Note[],
  arrange: (notes: Note[]) => Note[] = newestFirst,
): NoteChapterGroup[] =>
  chapters
    .map(({ name = '', steps = [] }, chapter) => ({
      chapterIndex: chapter + 1,
      chapterTitle: name,
      steps: steps
        .map((step, index) => ({
          step,
          stepIndex: index + 1,
          title: step.name || step.online_title || '',
          notes: arrange(notes.filter(({ lesson_id }) => lesson_id === step.id)),
        }))
        .filter((group) => group.notes.length > 0),
    }))
    .filter(({ steps }) => steps.length > 0);
