import selection from './selection.json';

interface GlyphEntry {
  properties: { name: string; code: number };
}

/** An icon font's selection export, of either generation. */
interface SelectionExport {
  icons?: GlyphEntry[];
  glyphs?: { extras?: { name?: string | null; codePoint?: number | null } | null }[];
}

export function iconsForIcoMoon({ icons, glyphs }: SelectionExport): GlyphEntry[] {
  if (icons) return icons;
  if (!glyphs) {
    throw new Error(
      'selection.json must include either "icons" (IcoMoon) or "glyphs" (IcoMoon v2 export).',
    );
  }
  return glyphs.flatMap(({ extras }) =>
    extras?.name != null && extras.codePoint != null
      ? [{ properties: { name: extras.name, code: extras.codePoint } }]
      : [],
  );
}

const codePoints = new Map(
  iconsForIcoMoon(selection).map(({ properties }) => [properties.name, properties.code]),
);

const keyOf = (name = '') => name.replace(/[^a-z0-9]/gi, '').toLowerCase();

const namesByKey = new Map([...codePoints.keys()].map((name) => [keyOf(name), name]));

/** The glyph that a loosely spelt name means: "arrow-right" is `ArrowRight`. */
export function resolveIconName(name: string): string {
  return codePoints.has(name) ? name : (namesByKey.get(keyOf(name)) ?? name);
}

/** The character that draws a glyph; none for a name that the font lacks. */
export function characterOf(name: string): string {
  const codePoint = codePoints.get(name);
  return codePoint === undefined ? '' : String.fromCodePoint(codePoint);
}
