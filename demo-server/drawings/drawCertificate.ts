/*
 * Draws a certificate as an SVG picture whose text is turned into outlines. The frame, corner
 * stars and seal have fixed places, while centre puts each line of text in the middle and shrinks
 * it where it would be too wide. Later shapes cover earlier ones, so the background has to stay
 * first and the seal's tick last of its three parts.
 */
import { starPath as star } from '../../src/assets/starPath';
import { type Pen, takePen } from './pen';

interface CertificateText {
  heading: string;
  name: string;
  /**
   * Only the first two are drawn, one above the name and one above the course; a missing one
   * leaves its place blank.
   */
  lines: string[];
  course: string;
  id: string;
}

const WIDTH = 1280;
const HEIGHT = 720;
const MIDDLE = WIDTH / 2;
const NAVY = '#1c3f86';
const GOLD = '#e0a032';

function centre(pen: Pen, text: string, y: number, size: number, color: string): string {
  // Keeps 160 free on each side, which leaves 960: a heading 1200 wide at size 50 is drawn at 40.
  // Empty text has no width, so the division gives Infinity and the size stays.
  const fit = Math.min(size, (size * (WIDTH - 320)) / pen(text, size).width);
  const { width, shape } = pen(text, fit);
  return `<g transform="translate(${Math.round(MIDDLE - width / 2)} ${y})" fill="${color}">${shape}</g>`;
}

export async function drawCertificate({ heading, name, lines, course, id }: CertificateText) {
  const pen = await takePen();
  const corners = [
    [70, 70],
    [WIDTH - 70, 70],
    [70, HEIGHT - 70],
    [WIDTH - 70, HEIGHT - 70],
  ].map(([x = 0, y = 0]) => `<path fill="${NAVY}" d="${star(x, y, 26)}"/>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
<path fill="#fff" d="M0 0h${WIDTH}v${HEIGHT}H0z"/>
<path fill="#eef3fc" d="${star(MIDDLE, HEIGHT / 2, 330)}"/>
<path fill="none" stroke="${NAVY}" stroke-width="10" d="M32 32h${WIDTH - 64}v${HEIGHT - 64}H32z"/>
<path fill="none" stroke="${GOLD}" stroke-width="2" d="M50 50h${WIDTH - 100}v${HEIGHT - 100}H50z"/>
${corners.join('')}
${centre(pen, heading, 160, 50, NAVY)}
${centre(pen, lines[0] ?? '', 236, 26, '#52525b')}
${centre(pen, name, 322, 62, '#18181b')}
${centre(pen, lines[1] ?? '', 396, 26, '#52525b')}
${centre(pen, course, 462, 38, NAVY)}
<path fill="${GOLD}" d="${star(MIDDLE, 560, 50)}"/>
<circle cx="${MIDDLE}" cy="560" r="31" fill="#fff"/>
<path fill="none" stroke="${GOLD}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round" d="m${MIDDLE - 14} 561 10 10 19-21"/>
${centre(pen, id, 646, 18, '#71717a')}
</svg>`;
}
