import { getDuration } from './getDuration';
import { formatStepDuration, getLessonDuration } from './steps';

test.each([
  [90, '1 ساعت و 30 دقیقه', '01:30'],
  [{ hours: 12, minutes: 0, in_minutes: 720 }, '12 ساعت', '12:00'],
  ['2:05', '2 ساعت و 05 دقیقه', '02:05'],
  ['0:05', ' 05 دقیقه', '00:05'],
  [undefined, '', '00:00'],
])('getDuration of %p', (length, inWords, asClock) => {
  expect(getDuration(length)).toBe(inWords);
  expect(getDuration(length, false)).toBe(asClock);
});

test.each([
  [undefined, ''],
  ['soon', ''],
  [-5, '00:00'],
  [59.9, '00:59'],
  ['3600', '01:00:00'],
  [360000, '100:00:00'],
  ['5:10', '5:10'],
])('formatStepDuration of %p', (duration, expected) => {
  expect(formatStepDuration(duration)).toBe(expected);
});

test('only what is played has a length', () => {
  expect(getLessonDuration({ type: 'lesson', duration: 59 })).toBe('00:59');
  expect(getLessonDuration({ type: 'lesson' })).toBeNull();
  expect(getLessonDuration({ type: 'note', duration: 59 })).toBeNull();
  expect(getLessonDuration({ type: 'exam', duration: 59 })).toBe('');
});
