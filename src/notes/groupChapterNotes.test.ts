/*
 * Checks the grouping through a compact outline: an entry per chapter, with its number and title
 * first and then its steps with the ids of their notes.
 */
import type { CourseStep } from '#/core/records/CourseStep';
import type { Note } from '#/core/records/Note';
import { groupChapterNotes } from './groupChapterNotes';

/**
 * Passing `{}` replaces the default name and so makes a step without any title.
 */
const step = (id: number, names: Partial<CourseStep> = { name: `step ${id}` }) =>
  ({ id, type: 'lesson', ...names }) as CourseStep;
const note = (id: number, lesson_id?: number): Note => ({ id, lesson_id });

test('notes keep the numbers of their chapters and steps, the newest first', () => {
  const chapters = [
    { name: 'a', steps: [step(1), step(2)] },
    { name: 'b', steps: [step(3)] },
    { steps: [step(4, { online_title: 'online' }), step(5, {})] },
    {},
  ];
  // Notes 14 and 15 match no step, one with `-1` and one without a lesson, so neither shows up.
  const notes = [note(10, 2), note(11, 5), note(12, 2), note(13, 4), note(14, -1), note(15)];
  const outline = groupChapterNotes(chapters, notes).map(
    ({ chapterIndex, chapterTitle, steps }) => [
      `${chapterIndex} ${chapterTitle}`,
      ...steps.map(
        ({ stepIndex, title, notes }) => `${stepIndex} ${title}: ${notes.map((one) => one.id)}`,
      ),
    ],
  );
  // Chapter `b` has no notes and drops out, yet the next one keeps number 3. Step 2 lists 12
  // before 10, as the higher id counts as newer.
  expect(outline).toEqual([
    ['1 a', '2 step 2: 12,10'],
    ['3 ', '1 online: 13', '2 : 11'],
  ]);
});
