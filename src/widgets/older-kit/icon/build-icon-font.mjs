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

/** Each icon's solid drawing follows its regular one. */
const codePoints = Object.fromEntries(
  Object.keys(drawings).map((name, index) => [name, PRIVATE_USE_AREA + 2 * index]),
);
const glyphs = Object.entries(drawings).flatMap(([name, [regular, solid = regular]]) => [
  { name, codePoint: codePoints[name], drawing: tablerDrawing(regular, LINE_WIDTH) },
  { name, codePoint: codePoints[name] + 1, drawing: tablerDrawing(solid, SOLID_LINE_WIDTH) },
]);

const write = (file, content) => writeFileSync(new URL(file, import.meta.url), content);
write('AppIcons.ttf', iconFont('AppIcons', glyphs));
write('codePoints.json', `${JSON.stringify(codePoints, null, 2)}\n`);
