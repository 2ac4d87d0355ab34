/**
 * Builds the older screens' icon font and its table of code points. To add an icon, add its line to
 * `drawings.mjs`, then run `node src/widgets/older-kit/icon/build-icon-font.mjs`.
 */
import { writeFileSync } from 'node:fs';
import { iconFont, tablerDrawing } from '../../../../design-system/scripts/iconFont.mjs';
import { drawings } from './drawings.mjs';

const LINE_WIDTH = 1.75;
const SOLID_LINE_WIDTH = 2.5;
const PRIVATE_USE_AREA = 0xe000;

const glyphs = Object.entries(drawings).flatMap(([name, [regular, solid]]) => [
  { type: 'regular', name, drawing: tablerDrawing(regular, LINE_WIDTH) },
  { type: 'solid', name, drawing: tablerDrawing(solid ?? regular, SOLID_LINE_WIDTH) },
]);
glyphs.forEach((glyph, index) => {
  glyph.codePoint = PRIVATE_USE_AREA + index;
});

const codePoints = (type) =>
  Object.fromEntries(
    glyphs.filter((glyph) => glyph.type === type).map(({ name, codePoint }) => [name, codePoint]),
  );

const write = (file, content) => writeFileSync(new URL(file, import.meta.url), content);
write('AppIcons.ttf', iconFont('AppIcons', glyphs));
write(
  'codePoints.json',
  `${JSON.stringify({ regular: codePoints('regular'), solid: codePoints('solid') }, null, 2)}\n`,
);
