/*
 * Checks when a course counts as new and which text a stage gets. The times lie at the edges of
 * the fourteen-day window.
 */
import { getStageText, isNewlyPublished } from './courseStage';

const DAY = 24 * 3_600_000;
/**
 * Month 4 is May, as JavaScript counts months from 0. The time is local, so the table relies on
 * readDate taking its strings as local too.
 */
const NOW = new Date(2026, 4, 15, 10).getTime();

test.each([
  ['just now', '2026-05-15 10:00:00', NOW, true],
  ['14 days ago', '2026-05-01 10:00:00', NOW, true],
  ['a millisecond longer ago', '2026-05-01 10:00:00', NOW + 1, false],
  ['in the future', '2026-05-15 10:00:01', NOW, false],
  ['at no known time', '', NOW, false],
])('whether a course published %s is new', (_, published_at, now, expected) => {
  expect(isNewlyPublished({ status: 'published', published_at }, now)).toBe(expected);
  expect(isNewlyPublished({ status: 'unpublished', published_at }, now)).toBe(false);
  expect(isNewlyPublished({ status: 'published', published_at }, now + 15 * DAY)).toBe(false);
});

test.each([
  ['recording', 'ضبط آموزش'],
  ['unPublished', 'در فرایند انتشار'],
  [undefined, 'در فرایند انتشار'],
] as const)('the stage %s has a text', (stage, text) => {
  expect(getStageText(stage)).toBe(text);
});
