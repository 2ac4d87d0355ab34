/*
 * Turns a named icon into an SVG group with its own place, size and colour, to be put inside a
 * larger drawing.
 */
import { icons } from '@iconify-json/tabler';

/** An outlined icon of 24 by 24, drawn around a point. */
export function icon(name: string, x: number, y: number, size: number, color: string): string {
  const found = icons.icons[name];
  if (!found) throw new Error(`No icon ${name}`);
  const body = found.body.replaceAll('stroke-width="2"', 'stroke-width="1.7"');
  // Size 48 around 100, 100 moves the icon to 76, 76 and doubles it.
  const place = `translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})`;
  return `<g transform="${place}">${body.replaceAll('currentColor', color)}</g>`;
}
