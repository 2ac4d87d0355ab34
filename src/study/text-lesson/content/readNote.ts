import type { NoteStep } from '#/core/records/CourseStep';

/**
 * The texts of a note and of its exercise's answer, which the platform sends under several names: the
 * first one sent counts.
 */
export function readNote(info: NoteStep['info'] = '') {
  if (typeof info === 'string') return { body: info, answer: '', answerTitle: '' };
  const { summary_note, note, summary, text, content } = info;
  return {
    body: summary_note ?? note ?? summary ?? text ?? content ?? '',
    answer: info.extra_note ?? info.extra_summary_note ?? '',
    answerTitle: info.extra_title?.trim() || info.extra_summary_title?.trim() || '',
  };
}
