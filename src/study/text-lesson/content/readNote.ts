import type { NoteStep } from '#/core/records/CourseStep';

interface NoteTexts {
  body: string;
  /** The answer of an exercise, which waits folded. */
  answer: string;
  answerTitle: string;
}

/** The texts of a note, which the platform sends under several names: the first one sent counts. */
export function readNote(info: NoteStep['info'] = ''): NoteTexts {
  if (typeof info === 'string') return { body: info, answer: '', answerTitle: '' };
  const { summary_note, note, summary, text, content } = info;
  return {
    body: summary_note ?? note ?? summary ?? text ?? content ?? '',
    answer: info.extra_note ?? info.extra_summary_note ?? '',
    answerTitle: info.extra_title?.trim() || info.extra_summary_title?.trim() || '',
  };
}
