/*
 * Checks the shared text as a whole string, with its blank lines, Persian digits and decoded HTML.
 */
import { notesAsText } from './notesAsText';

test('a note stands under its step and its time, in the lines that it was written in', () => {
  const titles = new Map([[7, 'Setup']]);
  const note = '<p>a &lt;b&gt;</p><p>c</p>';
  expect(notesAsText('Intro', [{ id: 1, lesson_id: 7, time: '00:01:05', note }], titles)).toBe(
    'Intro\n\nSetup\n۰۰:۰۱:۰۵\na <b>\nc',
  );
});

test('a note on no lesson has no title', () => {
  const notes = [
    { id: 1, lesson_id: -1, time: '00:00:00', note: 'a' },
    { id: 2, note: 'b' },
  ];
  // A missing title or time leaves no empty line behind: the second note is just `b`.
  expect(notesAsText('Intro', notes, new Map())).toBe('Intro\n\n۰۰:۰۰:۰۰\na\n\nb');
});
