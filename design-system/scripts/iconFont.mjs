import { createRequire } from 'node:module';
import svg2ttf from 'svg2ttf';
import { outline } from './outline.mjs';

const EM_SIZE = 960;

const { icons: tabler } = createRequire(import.meta.url)('@iconify-json/tabler/icons.json');

/** An icon of the Tabler set, which draws its lines 2 wide, with lines of another width. */
export function tablerDrawing(name, strokeWidth) {
  if (!tabler[name]) throw new Error(`The Tabler set has no icon "${name}".`);
  return tabler[name].body.replaceAll('stroke-width="2"', `stroke-width="${strokeWidth}"`);
}

/** The TrueType file of a font with one glyph for each `{ name, codePoint, drawing }`. */
export function iconFont(family, glyphs) {
  const tags = glyphs.map(
    ({ name, codePoint, drawing }) =>
      `<glyph glyph-name="${name}" unicode="&#${codePoint};" d="${outline(drawing, EM_SIZE)}"/>`,
  );
  const font = svg2ttf(
    `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${EM_SIZE}">
    <font-face font-family="${family}" units-per-em="${EM_SIZE}" ascent="${EM_SIZE}" descent="0"/>
    <missing-glyph/>
    ${tags.join('\n')}
    </font></defs></svg>`,
    { ts: 0, version: '1.0' },
  );
  return font.buffer;
}
