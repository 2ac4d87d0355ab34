import type { PlainTextKey } from '#/texts/t';

/** The notes of the lesson at hand, or those of the whole course. */
export type NoteSegment = 'lesson' | 'all';

/** The ways to order each segment's notes; the first holds until another is chosen. */
export const noteSorts = {
  lesson: [
    { id: 'newest', titleKey: 'access.notesTab.showByNewest' },
    { id: 'oldest', titleKey: 'access.notesTab.showByOldest' },
  ],
  all: [
    { id: 'first_to_last', titleKey: 'access.notesTab.chapterFirstToLast' },
    { id: 'last_to_first', titleKey: 'access.notesTab.chapterLastToFirst' },
  ],
} as const satisfies Record<NoteSegment, readonly { id: string; titleKey: PlainTextKey }[]>;

export type NoteSort = (typeof noteSorts)[NoteSegment][number]['id'];
