/*
 * Checks which tab activeSection picks before, at and past three tops.
 */
import { activeSection, SECTION_SCROLL_OFFSET } from './activeSection';

const tops = [300, 700.4, 1100];

// Offset 656 gives 701, within 700.4 + 1, so tab 1.
test.each([
  ['at the top of the page', 0, 0],
  ['where the second tab leads', 700.4 - SECTION_SCROLL_OFFSET, 1],
  ['there, on a screen that rounds', 701 - SECTION_SCROLL_OFFSET, 1],
  ['past the second section', 720, 2],
  ['past them all', 1200, 3],
])('the tab %s', (_, offset, index) => {
  expect(activeSection(tops, offset, 3)).toBe(index);
});
