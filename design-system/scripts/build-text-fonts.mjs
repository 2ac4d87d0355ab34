/**
 * Makes the text fonts of Vazirmatn, cut down to the characters that the product writes. The published
 * package is large, so it is fetched for the run alone: `node design-system/scripts/build-text-fonts.mjs`.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Blob, Face, Font } from 'harfbuzzjs';
import subsetFont from 'subset-font';

const PACKAGE = 'vazirmatn@33.0.3';
const fontsFolder = new URL('../fonts/', import.meta.url);

const SOURCES = {
  iran_yekan_x_regular: 'fonts/ttf/Vazirmatn-Regular.ttf',
  iran_yekan_x_medium: 'fonts/ttf/Vazirmatn-Medium.ttf',
  iran_yekan_x_demibold: 'fonts/ttf/Vazirmatn-SemiBold.ttf',
  iran_yekan_x_regular_fa: 'misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Regular.ttf',
  iran_yekan_x_medium_fa: 'misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Medium.ttf',
  iran_yekan_x_demibold_fa: 'misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-SemiBold.ttf',
};

/** Latin, Arabic script, joiners and direction marks, dashes and quotes, currency and arithmetic. */
const CHARACTER_RANGES = [
  [0x20, 0x7e],
  [0xa0, 0xff],
  [0x600, 0x6ff],
  [0x200b, 0x200f],
  [0x2010, 0x203a],
  [0x2066, 0x2069],
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2212, 0x2212],
  [0x2248, 0x2265],
  [0xfdfc, 0xfdfc],
];

const characters = CHARACTER_RANGES.flatMap(([first, last]) =>
  Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i)),
).join('');

/** Where a table of a TrueType file begins. */
function offsetOf(tag, file) {
  const entry = file.indexOf(tag, 12, 'latin1');
  return file.readUInt32BE(entry + 8);
}

/** The hat of «آ» reaches over the letter's right edge: where it begins a line, phones up to Android 14 cut that off. */
function makeRoomForHat(file) {
  const font = new Font(new Face(new Blob(new Uint8Array(file).buffer)));
  const glyph = font.nominalGlyph('آ'.codePointAt(0));
  const { xBearing, width } = font.glyphExtents(glyph);
  // Of each glyph the table has the advance and the left bearing, two bytes each.
  file.writeUInt16BE(xBearing + width, offsetOf('hmtx', file) + 4 * glyph);
  return file;
}

const folder = mkdtempSync(join(tmpdir(), 'text-fonts-'));
try {
  const archive = execFileSync('npm', ['pack', PACKAGE, '--silent'], {
    cwd: folder,
    encoding: 'utf8',
  });
  execFileSync('tar', ['-xzf', archive.trim()], { cwd: folder });
  const read = (path) => readFileSync(join(folder, 'package', path));

  for (const [family, source] of Object.entries(SOURCES)) {
    const font = await subsetFont(makeRoomForHat(read(source)), characters, {
      targetFormat: 'truetype',
    });
    writeFileSync(new URL(`${family}.ttf`, fontsFolder), font);
  }
  writeFileSync(new URL('OFL.txt', fontsFolder), read('OFL.txt'));
} finally {
  rmSync(folder, { recursive: true });
}
