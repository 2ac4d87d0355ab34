/**
 * Builds the icon font and the glyph list that `Icon` reads. To add a glyph, add its line to
 * `icons/glyphs.mjs` and its name to `src/icon/iconNames.ts`, then run
 * `node design-system/scripts/build-icon-font.mjs`.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { glyphs } from '../icons/glyphs.mjs';
import { iconFont, tablerDrawing } from './iconFont.mjs';

const LINE_WIDTH = 1.5;

const inPackage = (path) => new URL(`../${path}`, import.meta.url);

const drawingOf = (source) =>
  source.startsWith('./')
    ? readFileSync(inPackage(`icons/${source}`), 'utf8')
    : tablerDrawing(source, LINE_WIDTH);

const font = iconFont(
  'Sorvenda',
  glyphs.map(([name, codePoint, source]) => ({ name, codePoint, drawing: drawingOf(source) })),
);
writeFileSync(inPackage('fonts/Sorvenda.ttf'), font);

const entries = glyphs.map(([name, codePoint]) => JSON.stringify({ extras: { name, codePoint } }));
writeFileSync(inPackage('src/icon/selection.json'), `{"glyphs":[\n${entries.join(',\n')}\n]}\n`);
