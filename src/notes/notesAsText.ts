import { toPersianDigits } from 'design-system';
import { plainTextOf } from '#/core/html/plainTextOf';
import type { Note } from '#/core/records/Note';

/** Notes for other apps: under the course's title each with its step, its time and its words. */
export function notesAsText(
  courseTitle = '',
  notes: Note[],
  stepTitles: Map<number | undefined, string | undefined>,
) {
  const blocks = notes.map(({ lesson_id, time = '', note = '' }) =>
    [stepTitles.get(lesson_id), toPersianDigits(time), plainTextOf(note)]
      .filter(Boolean)
      .join('\n'),
  );
  return [courseTitle, ...blocks].join('\n\n');
}
