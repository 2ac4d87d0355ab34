/**
 * Builds the icon font and the glyph list that `Icon` reads. To add a glyph, add its line to
 * `icons/glyphs.mjs` and its name to `src/icon/iconNames.ts`, then run
 * `node design-system/scripts/build-icon-font.mjs`.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import svg2ttf from 'svg2ttf';
import { glyphs } from '../icons/glyphs.mjs';
import { outline } from './outline.mjs';

const EM_SIZE = 960;
const STROKE_WIDTH = 1.5;

const { icons: tabler } = createRequire(import.meta.url)('@iconify-json/tabler/icons.json');

function drawingOf(source) {
  if (source.startsWith('./')) {
    return readFileSync(new URL(`../icons/${source}`, import.meta.url), 'utf8');
  }
  if (!tabler[source]) throw new Error(`The Tabler set has no icon "${source}".`);
  return tabler[source].body.replaceAll('stroke-width="2"', `stroke-width="${STROKE_WIDTH}"`);
}

const glyphTags = glyphs.map(
  ([name, codePoint, source]) =>
    `<glyph glyph-name="${name}" unicode="&#${codePoint};" d="${outline(drawingOf(source), EM_SIZE)}"/>`,
);
const font = svg2ttf(
  `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="Sorvenda" horiz-adv-x="${EM_SIZE}">
  <font-face font-family="Sorvenda" units-per-em="${EM_SIZE}" ascent="${EM_SIZE}" descent="0"/>
  <missing-glyph/>
  ${glyphTags.join('\n')}
  </font></defs></svg>`,
  { ts: 0, version: '1.0' },
);
writeFileSync(new URL('../fonts/Sorvenda.ttf', import.meta.url), font.buffer);

const listed = glyphs.map(([name, codePoint]) => JSON.stringify({ extras: { name, codePoint } }));
writeFileSync(
  new URL('../src/icon/selection.json', import.meta.url),
  `{"glyphs":[\n${listed.join(',\n')}\n]}\n`,
);
