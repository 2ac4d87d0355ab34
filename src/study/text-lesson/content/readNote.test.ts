/*
 * Pins down which of several possible fields readNote picks for the body, the answer and its
 * title.
 */
import { readNote } from './readNote';

test('the first text that was sent is the body, even an empty one', () => {
  expect(readNote('سلام')).toMatchObject({ body: 'سلام', answer: '' });
  expect(readNote({ summary_note: '', note: 'دو' }).body).toBe('');
  expect(readNote({ text: 'سه', content: 'چهار' }).body).toBe('سه');
  expect(readNote(undefined).body).toBe('');
});

// Spaces trim to nothing, so the second title is taken, itself trimmed.
test('a blank title gives way to the other one', () => {
  const titles = { extra_title: '  ', extra_summary_title: ' پاسخ ' };
  expect(readNote({ ...titles, extra_note: 'الف' })).toMatchObject({
    answer: 'الف',
    answerTitle: 'پاسخ',
  });
});
