import { notesAsText } from './notesAsText';

test.each([
  ['two paragraphs', '<p>a</p><p>b</p>', 'a\nb'],
  ['line breaks and a list', 'a<BR />b<ul><li>c</li><li>d</li></ul>', 'a\nbc\nd'],
  [
    'letters and signs in references',
    '<p>&#x633;&#1604;&nbsp;&lt;p&gt; &amp;lt;</p>',
    'سل <p> &lt;',
  ],
  ['many blank lines', '<p>a</p><p></p><p></p><p></p><p>b</p>', 'a\n\nb'],
])('%s', (_, note, text) => {
  const titles = new Map([[7, 'Setup']]);
  expect(notesAsText('Intro', [{ id: 1, lesson_id: 7, time: '00:01:05', note }], titles)).toBe(
    `Intro\n\nSetup\n۰۰:۰۱:۰۵\n${text}`,
  );
});

test('a note on no lesson has no title', () => {
  const notes = [
    { id: 1, lesson_id: -1, time: '00:00:00', note: 'a' },
    { id: 2, note: 'b' },
  ];
  expect(notesAsText('Intro', notes, new Map())).toBe('Intro\n\n۰۰:۰۰:۰۰\na\n\nb');
});
