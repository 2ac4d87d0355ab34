import type { Question } from '#/core/records/Question';
import {
  flattenReplies,
  getQuestionDisplay,
  packQuestionContent,
  unpackQuestionContent,
} from './questionContent';

test.each([
  ['a title with markup in it', `a <b> & "c" 'd' &lt;`],
  ['a Persian title', 'حلقه\u200Cها'],
])('%s comes back as it was packed', (_, title) => {
  const content = packQuestionContent(` ${title} `, '<p>متن</p>');
  expect(unpackQuestionContent(content)).toEqual({ title, body: '<p>&#x645;&#x62a;&#x646;</p>' });
});

test('without a title the content is the body alone', () => {
  expect(packQuestionContent(' ', '<p class="a">a</p>')).toBe('<p>a</p>');
  expect(packQuestionContent('a', '')).toBe('<p><strong>a</strong></p>');
});

test.each([
  ['a heading', '<h2 id="x">a</h2>\n<p>b</p>', 'a', '<p>b</p>'],
  ['a bold paragraph', '<p dir="rtl"> <b>a</b> </p><p>b</p>', 'a', '<p>b</p>'],
  ['a bold run', '<strong>a</strong> b', 'a', 'b'],
  [
    'letters written as numbers',
    '<p><strong>&#x633;&#1604;&#x200c;&amp;#x633;</strong></p>',
    'سل\u200C&#x633;',
    '',
  ],
  [
    'a marked element after a heading',
    '<h2>a</h2><div data-sv-question-title="1"><i>b</i></div><p>c</p>',
    'b',
    '<h2>a</h2><p>c</p>',
  ],
  ['a marked element without text', '<p data-sv-question-title></p><b>a</b>', '', '<b>a</b>'],
  ['an empty heading first', '<h2></h2><p><b>a</b></p>', '', '<h2></h2><p><b>a</b></p>'],
  ['a bold run later on', 'a <b>b</b>', '', 'a <b>b</b>'],
  ['a paragraph that only begins bold', '<p><b>a</b> b</p>', '', '<p><b>a</b> b</p>'],
  ['a line break first', '<p><br>a <b>b</b></p>', '', '<p><br>a <b>b</b></p>'],
  ['blanks', ' \n ', '', ''],
  ['no text', 7, '', ''],
])('a title is read from %s', (_, content, title, body) => {
  expect(unpackQuestionContent(content)).toEqual({ title, body });
});

test.each([
  ['tags that never end', '<p '],
  ['marked tags that nothing closes', '<p data-sv-question-title>'],
  ['a title of open brackets', `<b>${'<'.repeat(150_000)}</b>`],
  ['bold runs that end no paragraph', '<p><b></b> '],
])('%s are read as fast as any text', (_, part) => {
  const start = performance.now();
  unpackQuestionContent(part.repeat(150_000 / part.length));
  expect(performance.now() - start).toBeLessThan(2000);
});

test.each([
  ['that the content repeats', ' T  T ', { title: 'T T', body: '<p>a</p>' }],
  ['of its own', 'U', { title: 'U', body: '<p><strong>T  T</strong></p><p>a</p>' }],
  ['that is blank', ' ', { title: 'T T', body: '<p>a</p>' }],
])('a question with a title %s', (_, title, expected) => {
  const content = '<p><strong>T  T</strong></p><p>a</p>';
  expect(getQuestionDisplay({ id: 1, title, content })).toEqual(expected);
});

test('a title shows once also where blanks of its content are bound', () => {
  const content = '<p><strong>A&nbsp; B</strong></p><p>a</p>';
  expect(getQuestionDisplay({ id: 1, title: 'A  B', content }).body).toBe('<p>a</p>');
});

test('replies to replies follow them', () => {
  const reply = (id: number, ...replies: Question[]): Question => ({ id, replies });
  const question = reply(1, reply(2, reply(3, reply(4))), reply(5), { id: 6 });
  expect(flattenReplies(question)).toEqual([2, 3, 4, 5, 6].map((id) => ({ id, replies: [] })));
  expect(flattenReplies({ id: 7 })).toEqual([]);
});
