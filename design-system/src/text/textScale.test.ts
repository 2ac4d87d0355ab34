/*
 * Checks that letters, lines and boxes scale together within their limits.
 */
import { createTextScale } from './textScale';

// The box of 40 does not shrink at 0.85, and a scale of 2 is held at 1.3: 20 becomes 26, 40
// becomes 52.
test.each([
  ['smaller', 0.85, { fontSize: 17, lineHeight: 34 }, 40],
  ['larger', 1.15, { fontSize: 23, lineHeight: 46 }, 46],
  ['too large for any box', 2, { fontSize: 26, lineHeight: 52 }, 52],
])('texts that are %s have lines and boxes that fit', (_, fontScale, text, height) => {
  const { growWithText, scaleText } = createTextScale(fontScale);
  expect(scaleText({ fontSize: 20, lineHeight: 40, color: 'red' })).toEqual({
    ...text,
    color: 'red',
  });
  expect(growWithText(40)).toBe(height);
});
