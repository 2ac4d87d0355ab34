/**
 * Builds the icon font from the glyphs of `src/icon/selection.json`. The drawing of a glyph is an icon
 * of the Tabler set, or an SVG file in `icons/` where the set has none. To add a glyph, add its line
 * there and its name to `src/icon/iconNames.ts`, then run
 * `node design-system/scripts/build-icon-font.mjs`.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { iconFont, tablerDrawing } from './iconFont.mjs';

const LINE_WIDTH = 1.5;

const inPackage = (path) => new URL(`../${path}`, import.meta.url);
const { glyphs } = JSON.parse(readFileSync(inPackage('src/icon/selection.json'), 'utf8'));

const drawingOf = (source) =>
  source.startsWith('./')
    ? readFileSync(inPackage(`icons/${source}`), 'utf8')
    : tablerDrawing(source, LINE_WIDTH);

const font = iconFont(
  'Sorvenda',
  glyphs.map(({ extras, drawing }) => ({ ...extras, drawing: drawingOf(drawing) })),
);
writeFileSync(inPackage('fonts/Sorvenda.ttf'), font);
