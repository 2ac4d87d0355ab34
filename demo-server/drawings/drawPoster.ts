import { starPath as star } from '../../src/assets/starPath';
import { icon } from './icon';
import type { Palette } from './palettes';
import { tiles } from './tiles';

interface Poster {
  /** Tells its gradients from those of others that are drawn into the same document. */
  id: number;
  width: number;
  height: number;
  palette: Palette;
  sign: string;
  /** SVG, white. */
  words: string;
}

/** A sign on a star at the left, before a wall of tiles, and words at the right. */
export function drawPoster({ id, width, height, palette, sign, words }: Poster): string {
  const [bright, deep] = palette;
  const x = Math.round(height * 0.54);
  const y = height / 2;
  // Wide views cut the top and the bottom off, compact ones the sides.
  const radius = Math.round(height * 0.27);
  const ground = `<path d="M0 0h${width}v${height}H0z"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<defs>
<linearGradient id="ground-${id}" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${bright}"/><stop offset="1" stop-color="${deep}"/></linearGradient>
<linearGradient id="shade-${id}" x1="0" y1="0" x2="1" y2=".35"><stop offset=".3" stop-color="${deep}" stop-opacity="0"/><stop offset=".85" stop-color="${deep}" stop-opacity=".85"/></linearGradient>
</defs>
${ground} fill="url(#ground-${id})"/>
${tiles(x, y, Math.round(height / 9), id)}
${ground} fill="url(#shade-${id})"/>
<path fill="${deep}" fill-opacity=".35" d="${star(x, y + 9, radius + 4)}"/>
<path fill="#fff" d="${star(x, y, radius)}"/>
<path fill="${bright}" d="${star(x, y, radius - 11)}"/>
<path fill="#fff" d="${star(x, y, radius - 15)}"/>
${icon(sign, x, y, Math.round(radius * 0.92), deep)}
<g fill="#fff">${words}</g>
</svg>`;
}
