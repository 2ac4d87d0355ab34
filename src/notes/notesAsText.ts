import { toPersianDigits } from 'design-system';
import { decodeReferences } from '#/core/html/decodeReferences';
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

const plainTextOf = (html: string) =>
  decodeReferences(
    html
      .replace(/<br\s*\/?\s*>/gi, '\n')
      .replace(/<\/(p|div|li|h[1-6])>/gi, '\n')
      .replace(/<[^>]+>/g, ''),
  )
    .replaceAll('\u00A0', ' ')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
