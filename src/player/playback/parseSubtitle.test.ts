/*
 * Checks parsing in both formats, then the lookup of a cue by time.
 */
import { findSubtitle, parseSubtitle } from './parseSubtitle';

/**
 * Has a byte order mark, CRLF line ends and a separating line that holds a space. 01:00:02,500 is
 * 3602.5 seconds, so 3602500.
 */
const subRip = `\uFEFF1\r
00:00:01,000 --> 00:00:02,500\r
{\\an8}<i>سلام</i>\r
به درس اول خوش آمدید\r
 \r
2\r
01:00:02,500 --> 01:00:04,000\r
پایان\r
`;

/**
 * The header and note have no timing line, so they give no cue; "intro" stands before one and is
 * dropped.
 */
const webVtt = `WEBVTT

NOTE written by hand

00:01.000 --> 00:02.500 align:center
<v Teacher>سلام</v>

intro
00:02.500 --> 00:04.000
پایان`;

test('both formats give the same kind of cues', () => {
  expect(parseSubtitle(subRip)).toEqual([
    { start: 1000, end: 2500, text: 'سلام\nبه درس اول خوش آمدید' },
    { start: 3602500, end: 3604000, text: 'پایان' },
  ]);
  expect(parseSubtitle(webVtt)).toEqual([
    { start: 1000, end: 2500, text: 'سلام' },
    { start: 2500, end: 4000, text: 'پایان' },
  ]);
});

test('what is no subtitle has no cues', () => {
  expect(parseSubtitle('<!DOCTYPE html><p>404</p>')).toEqual([]);
  expect(parseSubtitle('')).toEqual([]);
});

// At 2500 both cues match, and the earlier one wins.
test.each([
  [999, ''],
  [1000, 'سلام'],
  [2500, 'سلام'],
  [2501, 'پایان'],
  [4001, ''],
])('at %d ms it reads "%s"', (time, expected) => {
  expect(findSubtitle(parseSubtitle(webVtt), time)).toBe(expected);
});
