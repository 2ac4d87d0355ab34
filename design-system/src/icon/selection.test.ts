/*
 * Checks icon names against the bundled font selection, then the reading of both export formats on
 * small made-up data.
 */
import { ICON_NAMES } from './iconNames';
import { characterOf, iconsForIcoMoon, resolveIconName } from './selection';

test('the font has a glyph of its own for every icon name', () => {
  const characters = ICON_NAMES.map(characterOf);
  expect(characters).not.toContain('');
  // Fewer distinct characters than names means that two names share a glyph. A single missing
  // glyph would still count as distinct, hence the check before.
  expect(new Set(characters).size).toBe(ICON_NAMES.length);
});

// Loose matching ignores case and punctuation, so `InfoMenu` and `Infomenu` share a key; each
// reaches its own glyph only because exact names are tried first.
test.each([
  ['ArrowRight', 'ArrowRight'],
  ['arrow-right', 'ArrowRight'],
  ['sendleft', 'Send_left'],
  ['InfoMenu', 'InfoMenu'],
  ['Infomenu', 'Infomenu'],
  ['no such icon', 'no such icon'],
])('"%s" names the glyph "%s"', (name, glyph) => {
  expect(resolveIconName(name)).toBe(glyph);
});

describe('a selection export', () => {
  const icons = [{ properties: { name: 'Old', code: 1 } }];
  // Code point 0 must survive, which a plain truthiness test would drop.
  const glyphs = [
    { extras: { name: 'New', codePoint: 0 } },
    { extras: { name: 'Undrawn' } },
    { extras: null },
  ];

  test.each([
    ['of the first kind is taken as it is', { icons, glyphs }, icons],
    [
      'of the second leaves out what has no code point',
      { glyphs },
      [{ properties: { name: 'New', code: 0 } }],
    ],
  ])('%s', (_, selection, expected) => {
    expect(iconsForIcoMoon(selection)).toEqual(expected);
  });

  test('of neither kind is refused', () => {
    expect(() => iconsForIcoMoon({})).toThrow('must include either "icons"');
  });
});
