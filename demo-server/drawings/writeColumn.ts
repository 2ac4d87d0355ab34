/*
 * Sets a text as a right-aligned block of outlines. wrap fills lines greedily by measured width;
 * writeColumn then narrows the limit for as long as the number of lines stays the same, which
 * evens them out, and centres the block on y.
 */
import type { Pen } from './pen';

interface Column {
  /** Its right edge. */
  x: number;
  /** Its middle. */
  y: number;
  width: number;
  size: number;
}

/** Right-aligned text in the fewest lines, as even as they can be. */
export function writeColumn(pen: Pen, text: string, { x, y, width, size }: Column): string {
  const widthOf = (line: string) => pen(line, size).width;
  let lines = wrap(text, width, widthOf);
  const { length } = lines;
  for (let narrower = width; narrower > 0; narrower -= 10) {
    const next = wrap(text, narrower, widthOf);
    if (next.length > length) break;
    lines = next;
  }

  // Below 1 only when a single word is wider than the column, as wrap never splits words: 360 in a
  // width of 270 gives 0.75.
  const fit = Math.min(1, width / Math.max(...lines.map(widthOf)));
  const lineHeight = size * fit * 1.36;
  const firstBase = y - (lines.length * lineHeight) / 2 + size * fit * 0.97;
  return lines
    .map((line, index) => {
      const { width: lineWidth, shape } = pen(line, size * fit);
      const base = firstBase + index * lineHeight;
      return `<g transform="translate(${Math.round(x - lineWidth)} ${Math.round(base)})">${shape}</g>`;
    })
    .join('');
}

function wrap(text: string, width: number, widthOf: (line: string) => number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    // Before the first word this starts with "undefined", so the length check has to come first.
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && widthOf(longer) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}
